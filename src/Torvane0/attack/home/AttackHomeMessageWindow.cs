namespace Torvane0.Outgame;

/// <summary>A hint, or none.</summary>
public readonly record struct AttackHomeMessageWindowData(string? Message);

/// <summary>A hint over the battle. Once closed, it stays away for as long as the screen lives.</summary>
public sealed class AttackHomeMessageWindow : Component
{
    private Node _card = null!;
    private Label _text = null!;
    private Button _buttonClose = null!;

    public ReactiveProperty<AttackHomeMessageWindowData> Data { get; } = new();

    protected override Node Layout() => Column(_card = ListRow(
            Icon("Icons/Mode/Attack", 48),
            _text = Paragraph(size: Theme.TextSmall).Aligned(Anchor.Left).Wide(256),
            _buttonClose = CloseButton())
        .Gap(8).Padded(16, 8).Hidden());

    protected override void OnCreate()
    {
        _buttonClose.OnClick.RefreshListenerWithSE(() => SetActive(false));
        Data.Subscribe(data =>
        {
            _text.Text = data.Message ?? "";
            _card.SetActive(_text.Text.Length > 0);
        }).AddTo(this);
    }
}
