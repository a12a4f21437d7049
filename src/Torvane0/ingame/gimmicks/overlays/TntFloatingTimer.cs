/*
 * Passes the barrel's RemainTime to ShowSeconds on each update, and is active only while the
 * barrel is counting down.
 */
namespace Torvane0.Ingame;

/// <summary>The time until a lit barrel bursts.</summary>
[Prefab(PrefabsType.TNT_Timer, BuiltIn = true)]
public sealed class TntFloatingTimer : IngameFloatingTimer<TNT>
{
    private readonly float _lifeTime = MasterDatas.GetParam("life_time_tnt", 5);

    public override bool IsActive() => Target is { IsAlive: true, State: TNTState.CountingDown };

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // With no target, 0 seconds are shown.
        ShowSeconds(Target?.RemainTime ?? 0, _lifeTime);
    }

    protected override Node Layout() => TimerLayout("Textures/Gimmick/gimmick_tnt_lit", Theme.Rose, -12);
}
