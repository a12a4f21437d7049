/*
 * Shows the running lottery's title, periods and ticket count, and offers the challenge and result
 * buttons only in their own periods. Data flows in through Data: OnStart subscribes Refresh to it,
 * so a new value redraws the page. Taps flow out to Delegate, which acts on them.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Outgame.Lottery;

public interface IPopupLotteryMainDelegate
{
    void PopupLotteryMainShowPrizesTapped();

    void PopupLotteryMainShowTicketsTapped();

    void PopupLotteryMainGoChallengeTapped();

    void PopupLotteryMainShowResultTapped();
}

public readonly record struct PopupLotteryMainData(LotteryEventSummaryDTO? LotteryEventSummaryDTO);

/// <summary>The running lottery's front page.</summary>
public sealed partial class PopupLotteryMain : BasePopup, IPopupLottery
{
    public ReactiveProperty<PopupLotteryMainData> Data { get; } = new();

    public IPopupLotteryMainDelegate? Delegate { get; set; }

    public void Refresh(PopupLotteryMainData data)
    {
        // The initial value of Data has no summary, so the Refresh that subscribing triggers ends
        // here and leaves the texts and buttons untouched.
        if (data.LotteryEventSummaryDTO?.LotteryEventDTO is not { } lottery)
            return;
        _Title.Text = lottery.EventDisplayName;
        _textTerm.Text = $"くじ配布期間：{Period(lottery.DistributionLotteryStartAt, lottery.DistributionLotteryEndAt)}"
            + $"\n\n結果発表期間：{Period(lottery.PresentationLotteryStartAt, lottery.PresentationLotteryEndAt)}";
        _textTicketCount.Text = $"{LotterySampleAdapter.I.LotterySampleSceneStarter.GetPossessionLotteriesCount()}";

        // The clock is read during a Refresh, so a period that begins or ends meanwhile shows at
        // the next one. Outside both periods both buttons are hidden.
        var isDistributing = MWUtil.Time.IsDuringTerm(lottery.DistributionLotteryStartAt, lottery.DistributionLotteryEndAt);
        _btnGoChallenge.SetActive(isDistributing);
        _animatorDistribution.SetActive(isDistributing);

        var isPresenting = MWUtil.Time.IsDuringTerm(lottery.PresentationLotteryStartAt, lottery.PresentationLotteryEndAt);
        _btnShowResult.SetActive(isPresenting);
        _animatorPresentation.SetActive(isPresenting);
        _notificationPresentation.SetActive(isPresenting);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // The lambdas read Delegate at the tap, so it may be set after OnStart; while it is null a
        // tap calls nothing.
        _btnShowPrizes.OnClick.RefreshListenerWithSE(() => Delegate?.PopupLotteryMainShowPrizesTapped());
        _btnShowTickets.OnClick.RefreshListenerWithSE(() => Delegate?.PopupLotteryMainShowTicketsTapped());
        _btnShowResult.OnClick.RefreshListenerWithSE(() => Delegate?.PopupLotteryMainShowResultTapped());
        // This tap also closes the page, and Hide runs even without a delegate.
        _btnGoChallenge.OnClick.RefreshListenerWithSE(() =>
        {
            Delegate?.PopupLotteryMainGoChallengeTapped();
            Hide();
        });
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static string Period(DateTime start, DateTime end) => MWUtil.Time.ConvertDateToString(start, end, TimeFormatType.Full);
}
