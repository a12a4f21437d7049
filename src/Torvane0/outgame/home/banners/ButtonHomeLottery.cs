/*
 * Shows the lottery card while a lottery's term runs and answers the taps of the popup it opens.
 * Refresh picks the lottery from the master rows; a tap opens the popup and gives it the current
 * event and this card as its delegate, so the popup's buttons come back to the methods here.
 * Prizes, tickets and results are shown through Starter, and a message takes their place when
 * there is no lottery.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Outgame;

/// <summary>The way into the lottery, from its first ticket to the end of its draw.</summary>
public sealed class ButtonHomeLottery() : HomeEventCard("Lottery", "くじ"), IPopupLotteryMainDelegate
{
    private static LotterySampleSceneStarter Starter => LotterySampleAdapter.I.LotterySampleSceneStarter;

    public override void Refresh()
    {
        var lottery = MasterDatas.List<LotteryEventEntity>()
            .Find(row => MWUtil.Time.IsDuringTerm(row.distribution_start_date_time, row.presentation_end_date_time));
        SetActive(lottery is not null);
        if (lottery is null)
            return;
        _text.Text = EventCard.Period(
            MWUtil.Time.GetDateTime(lottery.distribution_start_date_time), MWUtil.Time.GetDateTime(lottery.presentation_end_date_time));
    }

    public void PopupLotteryMainShowPrizesTapped() => ShowIfAny(Starter.ShowLotteryPrizes);

    public void PopupLotteryMainShowTicketsTapped() => ShowIfAny(Starter.ShowLotteryTickets);

    /// <summary>
    /// Opens the first unlocked challenge sheet of the lottery category, or passes 0 if there is
    /// none.
    /// </summary>
    public void PopupLotteryMainGoChallengeTapped() => OutgameScreenType.Challenge.TransitionWithParams(
        [MasterDatas.List<ChallengeEntity>().Find(sheet => sheet._category == "lottery" && MasterDatas.IsUnlock(sheet))?.id ?? 0]);

    public void PopupLotteryMainShowResultTapped()
    {
        try
        {
            Starter.ShowWonLotteryTickets();
        }
        catch (LotteryDataMismatchException)
        {
            // Results are not checked beforehand as prizes and tickets are; this exception stands
            // for having none, and others pass through.
            TellThatThereIsNone();
        }
    }

    private static void ShowIfAny(Action show)
    {
        // Asked at each tap, because the event can end while the popup is open.
        if (Starter.FetchCurrentLotteryEvent() is null)
            TellThatThereIsNone();
        else
            show();
    }

    private static void TellThatThereIsNone() =>
        GlobalEventDispatcher.Invoke(DispatchEventType.ShowMessagePopup, "", "くじがありません");

    protected override Node Emblem() => Icon("Icons/Reward/LotteryTicket");

    protected override void OnTap()
    {
        // Without a popup there would be no OnHide to lift the block on the footer banner, so it
        // must not be set.
        if (BasePopup.Open<PopupLotteryMain>() is not { } popup)
            return;
        (popup.Data.Value, popup.Delegate) = (new PopupLotteryMainData(Starter.FetchCurrentLotteryEvent()), this);
        FooterBannerSwitcher.I.IsBlockFooterBanner = true;
        popup.OnHide += () => FooterBannerSwitcher.I.IsBlockFooterBanner = false;
    }
}
