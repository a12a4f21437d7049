namespace Torvane0.Outgame;

/// <summary>How many tickets the player holds.</summary>
public readonly record struct AttackAllOutWarTicketCountViewData(int TicketCount);

/// <summary>The player's tickets for the limited all-out war; a tap explains them.</summary>
public sealed class AttackAllOutWarTicketCountView : Component
{
    private Button _button = null!;
    private Label _text = null!;

    public ReactiveProperty<AttackAllOutWarTicketCountViewData> Data { get; } = new();

    public void Refresh(AttackAllOutWarTicketCountViewData data) => _text.Text = $"{data.TicketCount}";

    protected override Node Layout() =>
        _button = Tappable(CurrencyPill(Icon("Icons/Reward/AllOutWarTicket", 40), _text = Outlined(), width: 136));

    protected override void OnCreate()
    {
        _button.OnClick.RefreshListenerWithSE(() => TutorialType.AttackAllOutWarLimited.ShowPopupAsync(isAlwaysShowButton: true).Forget());
        Data.Subscribe(Refresh).AddTo(this);
    }
}
