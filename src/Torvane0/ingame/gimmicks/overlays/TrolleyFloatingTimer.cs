namespace Torvane0.Ingame;

/// <summary>The time until a trolley can be ridden again.</summary>
[Prefab(PrefabsType.TrolleyTimer, BuiltIn = true)]
public sealed class TrolleyFloatingTimer() : GimmickTimer<Trolley>(Theme.Teal, 1.3f)
{
    public override bool IsActive() => Target is { IsAlive: true, IsVisible: true, IsCoolDownNow: true };

    protected override void OnUpdate()
    {
        base.OnUpdate();
        ShowTime(Target?.RemainTime ?? 0, Trolley.INTERVAL_TROLLEY);
    }
}
