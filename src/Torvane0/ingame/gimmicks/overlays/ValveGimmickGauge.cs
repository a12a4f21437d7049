/*
 * Feeds the valve's progress and maximum to the gauge until the valve is completed. OnCreate
 * replaces the title with a long-press prompt and turns Renda off.
 */
namespace Torvane0.Ingame;

/// <summary>How far a valve has been turned.</summary>
[Prefab(PrefabsType.ValveGimmickGauge, BuiltIn = true)]
public sealed class ValveGimmickGauge : GimmickGauge<Valve>
{
    public override bool IsActive() => Target is { IsAlive: true, IsVisible: true, IsCompleted: false };

    protected override void RefreshProgress(Valve target) => Refresh(target.GimmickProgress, target.GimmickProgressMax);

    protected override void OnCreate()
    {
        base.OnCreate();
        _textTitle.Text = "長押しで解除しろ";
        SetActiveRenda(false);
    }
}
