/*
 * Shows the three floors of the unlocked treasure tower and follows its daily change. The timer
 * event set in OnCreate runs Refresh, which looks the tower up again and hands its floors and
 * rewards to the cells. With no tower unlocked, it waits for one that is about to open or returns
 * to the tower list.
 */
namespace Torvane0.Outgame;

/// <summary>The running treasure tower's floors, which open again every day at 15:00.</summary>
[Prefab(PrefabsType.TreasureTower)]
public sealed class TreasureTowerScreen : OutgameBaseScreen
{
    private const int Floors = 3;
    private const float StoreyHeight = 176;
    private const float FootHeight = 48;

    private TreasureTowerCell[] _cells = [];

    public void Refresh()
    {
        if (MasterDatas.FirstUnlocked<TreasureTowerEntity>() is not { } treasure)
        {
            // The last day's floors would cost tickets and pay nothing. Any other day's tower is followed by the next within a second.
            var soon = MWUtil.Time.GetNowDateTime().AddSeconds(1);
            if (!MasterDatas.List<TreasureTowerEntity>().Exists(next => MasterDatas.IsUnlock(next, soon)))
                OutgameScreenType.TowerSelect.Transition();
            return;
        }

        // Zip stops at the shortest list, so two reward ids fill two cells and leave the third as
        // it was.
        foreach (var (cell, detailId, rewardId) in _cells.Zip(treasure.detail_ids.IntArray(), treasure.reward_ids.IntArray()))
        {
            if (detailId < 1 || rewardId < 1)
                continue;
            // The detail goes first, as assigning the reward redraws the cell and needs the
            // floor's slot and ticket.
            cell.TreasureTowerDetail = MasterDatas.List<TreasureTowerDetailEntity>().Get(detailId);
            cell.TreasureTowerReward = MasterDatas.List<TreasureTowerRewardEntity>().Get(rewardId);
        }
    }

    protected override Node Layout()
    {
        // Floor 0 is the lowest. Above the footer the floors sit at 48, 224 and 400.
        _cells = [.. Enumerable.Range(0, Floors).Select(floor =>
            Node.Create<TreasureTowerCell>().At(Anchor.Bottom, 0, Theme.FooterHeight + FootHeight + floor * StoreyHeight))];
        return FullScreen([
            Backdrop("Outgame/TreasureTower/Backdrop"),
            Sparkles(400).At(Anchor.Top, 0, -140),
            Ribbon(Heading("財宝の試練")).At(Anchor.Top, 0, -Theme.HeaderHeight - Theme.Gap),
            .. _cells.Select(cell => cell.Node),
            Outlined("毎日15時に、もう一度挑戦できます", Theme.TextSmall).At(Anchor.Top, 0, -Theme.HeaderHeight - 100)]);
    }

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;
}
