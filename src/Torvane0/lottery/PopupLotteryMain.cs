namespace Torvane0.Lottery;

public interface IPopupLotteryMainDelegate
{
    void PopupLotteryMainShowPrizesTapped();

    void PopupLotteryMainShowTicketsTapped();

    void PopupLotteryMainGoChallengeTapped();

    void PopupLotteryMainShowResultTapped();
}

/// <summary>The running lottery's front page.</summary>
public sealed class PopupLotteryMain : BasePopup, IPopupLottery
{
    // TODO(lottery): the popup, for the event that is running
    public static PopupLotteryMain? Show(IPopupLotteryMainDelegate mainDelegate) => null;
}
