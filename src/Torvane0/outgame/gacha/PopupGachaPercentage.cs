namespace Torvane0.Outgame.Popup;

/// <summary>The odds of a gacha or an egg.</summary>
// TODO(gacha): the table of odds
public sealed class PopupGachaPercentage : BasePopup
{
    public static PopupGachaPercentage? Show(EggType typeEgg)
    {
        var popup = Open<PopupGachaPercentage>();
        popup?.Title.Text = typeEgg.GetTitle();
        popup?.Description.Text = typeEgg.GetDescription();
        return popup;
    }

    protected override Node Layout() => Dialog(_Title = Heading(), _Description = Paragraph(), [_NoButton = QuietButton()]);
}
