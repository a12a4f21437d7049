namespace Torvane0.Ingame;

/// <summary>Counts down over an infected character until it can hunt.</summary>
[Prefab(PrefabsType.InfectionTimer)]
public sealed class InfectionFloatingTimer : IngameFloatingTimer<PlayerChara>
{
    private static float _sleepTime = 1;

    public override bool IsActive() => Target.IsInfection && Target.IsVisible && Target.RemainCoolTimeInfection > 0;

    protected override Node Layout() => TimerLayout("Icons/Menu/Monster", Theme.Flame, lift: 8);

    protected override void OnCreate()
    {
        base.OnCreate();
        _sleepTime = MasterDatas.GetParam("sleep_time_infection", 10);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsInited)
            return;

        // Where sides change, the character may be infected again and need its timer.
        if (Target.RemainCoolTimeInfection < 0 && !ThisMatch.Mode.WithChangeBlue())
            Node.Destroy();
        else if (Target.RemainCoolTimeInfection > 0)
            ShowSeconds(Target.RemainCoolTimeInfection, _sleepTime);
    }
}
