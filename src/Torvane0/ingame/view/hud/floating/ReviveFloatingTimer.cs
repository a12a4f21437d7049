namespace Torvane0.Ingame;

/// <summary>Counts down over a fallen character while it can still be rescued.</summary>
[Prefab(PrefabsType.ReviveTimer)]
public sealed class ReviveFloatingTimer : IngameFloatingTimer<PlayerChara>
{
    private const float Duration = 30;

    public override bool IsActive() => Target.RevivableTime > 0 && Target.IsVisible;

    protected override Node Layout() => TimerLayout("Icons/Menu/Heart", Theme.Rose, lift: -28);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsInited && Target.RevivableTime > 0)
            ShowSeconds(Target.RevivableTime, Duration);
    }
}
