/*
 * Passes the open box's remaining time to ShowSeconds on each Refresh, measured against the
 * interval_treasure_box value.
 */
namespace Torvane0.Ingame;

/// <summary>The time until an open box closes.</summary>
[Prefab(PrefabsType.TreasureTimer, BuiltIn = true)]
public sealed class TreasureFloatingTimer : IngameFloatingTimer<TreasureBox>
{
    public override bool IsActive() => Target is { IsAlive: true, IsVisible: true, CurState: TreasureBox.State.Open };

    public override void Refresh()
    {
        base.Refresh();
        // Refresh may run with no target or a box that is not open; no time is passed then.
        if (Target is { CurState: TreasureBox.State.Open } box)
            ShowSeconds(box.RemainTime, MasterDatas.GetParam("interval_treasure_box", 20));
    }

    protected override Node Layout() => TimerLayout("Icons/Menu/Clock", Theme.Amber, -36);
}
