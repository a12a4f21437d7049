/*
 * Lays out the row of one stat and keeps the pieces that Refresh rewrites and FlashAsync lights
 * up.
 */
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
        // The picture is found by the power type's own name, so a new type needs a texture of that
        // name.
        var icon = Icon($"Textures/Attack/Power/{_powerType}", 52);
        var row = ListRow(
            icon,
            Line(_powerType.Name()).Aligned(Anchor.Left).Wide(148),
            _textLv = Caption().Aligned(Anchor.Left).Wide(64),
            _textValue = Outlined().Growing(),
            _button = FaceButton(Tone.Amber, Icon("Icons/Reward/AttackCoin", 32), _textLvUpCost = Outlined()).Named("LvUp")
                .Sized(160, Theme.TouchSize).Holding(_imageBadge = Badge().At(Anchor.TopRight, 6, 0)));
        // The flash enlarges the icon and value; the button under the finger keeps its size.
        _scaledObjects = [icon.Node, _textValue.Node];
        return row.Gap(8).Padded(8, 0).Holding(_highlight = Highlight().Hidden());
    }
}
