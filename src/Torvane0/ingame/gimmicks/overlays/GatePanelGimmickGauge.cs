/*
 * Copies a panel's tap progress to the bar on the base class's timer, and counts as active only
 * while the panel is visible, on and unfinished.
 */
namespace Torvane0.Ingame;

/// <summary>The taps on a gate panel.</summary>
public sealed class GatePanelGimmickGauge : GimmickGauge<GatePanel>
{
    public override bool IsActive() => Target is { IsAlive: true, IsVisible: true, IsOn: true, IsCompleted: false };

    protected override void RefreshProgress(GatePanel target) => Refresh(target.GimmickProgress, target.GimmickProgressMax);
}
