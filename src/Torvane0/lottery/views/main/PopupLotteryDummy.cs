namespace Torvane0.Outgame.Lottery;

/// <summary>A lottery popup with no behaviour of its own; nothing opens it.</summary>
public sealed class PopupLotteryDummy : BasePopup, IPopupLottery
{
    protected override Node Layout() =>
        Dialog(title: _Title = Heading("くじ"), body: Icon("Icons/Reward/LotteryTicket", 128), buttons: [_NoButton = QuietButton()]);
}
