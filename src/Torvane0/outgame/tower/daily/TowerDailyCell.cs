/*
 * Turns a tower floor cell into today's daily floor: the weekday supplies the label and ticket
 * icon, and today's player record tells whether it is cleared, whether its pieces were received
 * and how many tickets remain. A tap that the base class lets through reaches OnOpen, then a
 * popup, then OnStart, and the base start comes back to AddTowerTicket to pay.
 */
namespace Torvane0.Outgame;

/// <summary>The daily tower's floor, which is cleared and pays its pieces once a day.</summary>
public sealed class TowerDailyCell : TowerCell
{
    private Image _noti = null!;

    protected override string FloorUnit => "曜";

    protected override string TicketIcon => $"Textures/Outgame/TowerDaily/{Day}_Ticket";

    private static DayOfWeek Day => MWUtil.Time.GetNowDateTime().DayOfWeek;

    private static PlayerTowerDailyEntity Today => TowerService.GetCurrentPlayerTowerDaily();

    protected override Node Layout() => base.Layout().Holding(_noti = Badge().Named("Noti"));

    protected override void RefreshTextFloor() => _textFloor.Text = Day.Jp();

    protected override void RefreshTextTicket() => (_textTitleTicket.Text, _textTicket.Text) =
        (RewardSentenceUtil.Title(RewardType.TowerDailyTicket), $"{TowerService.TowerDailyTicketCost}");

    protected override void RefreshState()
    {
        // Only a clear made today counts, so a floor cleared yesterday is open again. The daily
        // floor never becomes Locked here.
        _stateType = MWUtil.Time.IsToday(Today.LastCleardAt) ? TowerCellStateType.Cleard : TowerCellStateType.Open;
        _noti.SetActive(_stateType == TowerCellStateType.Open);
    }

    protected override void RefreshReward()
    {
        Thumbnail.InitWithModeAndParam(
            RewardType.TowerDailyPiece,
            (int)MasterDatas.GetParam("tower_daily_reward_piece_volume", 5),
            RewardThumbMode.GetRewardWithVideoBonusAdd,
            (int)MasterDatas.GetParam("tower_daily_video_piece_volume", 5));
        AwaitReceipt();
        // Reads _stateType, so RefreshState must have run first. Received wins over cleared: both
        // today give Received, a clear alone ReadyToReceive, neither Locked.
        Thumbnail.RefreshState(MWUtil.Time.IsToday(Today.LastReceivedAt) ? StateRewardThumb.Received
            : _stateType == TowerCellStateType.Cleard ? StateRewardThumb.ReadyToReceive
            : StateRewardThumb.Locked);
    }

    protected override Action Receipt()
    {
        // Record and time are taken when the action is built, not when it runs, so a receipt that
        // finishes after midnight still counts for the day it began.
        var (today, now) = (Today, (long)MWUtil.Time.GetNow());
        return () => today.LastReceivedAt = now;
    }

    protected override void OnOpen(MapEntity map)
    {
        if (Today.GetTicket() < TowerService.TowerDailyTicketCost)
            PopupTowerHowTo.Show(PopupTowerHowToType.TowerDaily);
        else
            PopupTowerDailyChoice.Show()?.Init(_stateType == TowerCellStateType.Cleard, () => OnStart(map));
    }

    /// <summary>
    /// The negative amount takes the tickets away.
    /// </summary>
    protected override void AddTowerTicket() => Today.AddTicket(-TowerService.TowerDailyTicketCost);

    protected override void OnStart(MapEntity map)
    {
        (TowerService.TowerType, TowerService.SelectedTower) = (TowerType.Daily, TowerService.GetTower(_towerDetail.TowerId));
        AnaLogType.Daily_Tower_Challenge.LogEvent();
        base.OnStart(map);
    }
}
