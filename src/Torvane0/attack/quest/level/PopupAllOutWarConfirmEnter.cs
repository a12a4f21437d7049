/*
 * Shows the tickets held beside those that entry takes, and asks the player to confirm or cancel.
 * The owner writes both counts to Data, and the subscription made in OnStart passes them to
 * Refresh. The counts are only displayed here: nothing compares them or takes tickets.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The tickets held, and those that entering takes.</summary>
public readonly record struct PopupAllOutWarConfirmEnterData(int MyTicket, int NeedTicket);

/// <summary>Asks before tickets are spent on an all-out war.</summary>
public sealed class PopupAllOutWarConfirmEnter : BasePopup, IPopupAttack
{
    private Label _textMyTicket = null!;
    private Label _textNeedTicket = null!;

    public ReactiveProperty<PopupAllOutWarConfirmEnterData> Data { get; } = new();

    public void Refresh(PopupAllOutWarConfirmEnterData data) =>
        (_textMyTicket.Text, _textNeedTicket.Text) = ($"{data.MyTicket}", $"{data.NeedTicket}");

    /// <summary>
    /// Sets the inherited title and button fields along with the two count labels that Refresh
    /// writes to.
    /// </summary>
    protected override Node Layout() => Dialog(
        title: _Title = Heading("総力戦に挑戦"),
        body: Column(
            Showcase(Icon("Icons/Reward/AllOutWarTicket", 128), 220),
            ListRow(Line("所持枚数"), Spring(), _textMyTicket = Outlined()),
            ListRow(Line("消費枚数"), Spring(), _textNeedTicket = Outlined())),
        buttons: [_NoButton = QuietButton(GlobalWord.Cancel), _OkButton = PrimaryButton("挑戦")]);

    protected override void OnStart()
    {
        base.OnStart();
        Data.Subscribe(Refresh).AddTo(this);
    }
}
