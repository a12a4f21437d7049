namespace Torvane0.Outgame;

partial class AttackPowerCell
{
    private Label _textLv = null!;
    private Label _textValue = null!;
    private Label _textLvUpCost = null!;
    private Button _button = null!;
    private Image _imageBadge = null!;
    private Image _highlight = null!;
    private Node[] _scaledObjects = [];

    protected override Node Layout()
    {
        var icon = Icon($"Textures/Attack/Power/{_powerType}", 64);
        var row = ListRow(
            icon,
            Column(Line(_powerType.Name()).Snug(), _textLv = Caption().Snug()).Gap(0).Aligned(Anchor.Left).Wide(152),
            _textValue = Outlined(size: Theme.TextLarge).Growing(),
            _button = FaceButton(Tone.Amber, Icon("Icons/Reward/AttackCoin", 36), _textLvUpCost = Outlined()).Named("LvUp").Sized(176, 68)
                .Holding(_imageBadge = Badge()));
        _scaledObjects = [icon.Node, _textValue.Node];
        return row.Gap(8).Padded(12, 8).Holding(_highlight = Highlight().Hidden());
    }
}
