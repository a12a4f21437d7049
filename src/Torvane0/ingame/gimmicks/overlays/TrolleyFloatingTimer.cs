/*
 * Passes the trolley's RemainTime, or 0 without a target, to ShowSeconds on each update, and is
 * active only during the cooldown.
 */
namespace Torvane0.Ingame;

/// <summary>The time until a trolley can be ridden again.</summary>
[Prefab(PrefabsType.TrolleyTimer, BuiltIn = true)]
public sealed class TrolleyFloatingTimer : IngameFloatingTimer<Trolley>
{
    public override bool IsActive() => Target is { IsAlive: true, IsVisible: true, IsCoolDownNow: true };

    protected override void OnUpdate()
    {
        base.OnUpdate();
        ShowSeconds(Target?.RemainTime ?? 0, Trolley.INTERVAL_TROLLEY);
    }

    protected override Node Layout() => TimerLayout("Icons/Menu/Clock", Theme.Teal, -36);
}
