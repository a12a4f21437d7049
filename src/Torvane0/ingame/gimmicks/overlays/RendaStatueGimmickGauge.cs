/*
 * Shows the statue's strikes against the number needed, while it is alive, visible and not yet
 * broken.
 */
namespace Torvane0.Ingame;

/// <summary>The blows on a stone statue.</summary>
public sealed class RendaStatueGimmickGauge : GimmickGauge<RendaStatue>
{
    public override bool IsActive() => Target is { IsAlive: true, IsVisible: true, IsCompleted: false };

    protected override void RefreshProgress(RendaStatue target) => Refresh(target.GimmickProgress, target.GimmickProgressMax);
}
