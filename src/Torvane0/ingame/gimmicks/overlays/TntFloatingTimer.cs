namespace Torvane0.Ingame;

/// <summary>The time until a lit barrel bursts.</summary>
[Prefab(PrefabsType.TNT_Timer, BuiltIn = true)]
public sealed class TntFloatingTimer() : GimmickTimer<TNT>(Theme.Rose, 1.6f)
{
    private readonly float _lifeTime = MasterDatas.GetParam("life_time_tnt", 5);

    public override bool IsActive() => Target is { IsAlive: true, State: TNTState.CountingDown };

    protected override void OnUpdate()
    {
        base.OnUpdate();
        ShowTime(Target?.RemainTime ?? 0, _lifeTime);
    }
}
