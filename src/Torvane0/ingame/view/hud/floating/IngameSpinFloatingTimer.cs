/*
 * Drives the inherited number and bar from the statue's RemainTime, measured against a duration
 * from master data that falls back to 5.
 */
namespace Torvane0.Ingame;

/// <summary>Counts down over a spin statue while it spins.</summary>
[Prefab(PrefabsType.IngameSpinFloatingTimer)]
public sealed class IngameSpinFloatingTimer : IngameFloatingTimer<SpinStatue>
{
    /// <summary>
    /// Target is read only once IsInited holds.
    /// </summary>
    public override bool IsActive() => IsInited && Target.RemainTime > 0;

    protected override Node Layout() => TimerLayout("Icons/Menu/Clock", Theme.Amber, lift: 16);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsInited)
            ShowSeconds(Target.RemainTime, MasterDatas.GetParam("life_time_ingame_spin", 5));
    }
}
