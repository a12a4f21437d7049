/*
 * Shows a pet's picture above a row with its level and experience gauge. Picture and growth have
 * separate setters, so either can change alone, but both need the nodes that Layout creates.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A pet on show over its level and its experience bar.</summary>
public sealed class PetGrowthView : Component
{
    private Image _thumbnail = null!;
    private Label _textLv = null!;
    private Slider _slider = null!;
    private Label _textExp = null!;

    public void ShowPet(PetInfoEntity pet, int lv) => _thumbnail.SetTextureByPathAddressablesAsync(Node, pet.ThumbnailPath(lv)).Forget();

    /// <summary>
    /// The level arrives as finished text; a value of 30 with a maximum of 100 reads "30/100" on
    /// the bar.
    /// </summary>
    public void ShowGrowth(string level, int value, int max)
    {
        _slider.ShowFilling(value, max);
        (_textLv.Text, _textExp.Text) = (level, $"{value}/{max}");
    }

    protected override Node Layout() => Column(
        Showcase(_thumbnail = Icon(size: 192).Named("Thumbnail")),
        Row(
            _textLv = GoldText(size: Theme.TextTitle),
            _slider = WashedGauge(height: 40).Growing().Holding(_textExp = Outlined().Filling()))).Gap(0);
}
