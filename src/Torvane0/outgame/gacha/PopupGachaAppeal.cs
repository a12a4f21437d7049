namespace Torvane0.Outgame.Popup;

/// <summary>Advertises the pick-up skins of a gacha term.</summary>
public sealed class PopupGachaAppeal : BasePopup
{
    public bool CanShowGachaButton { get; set; }

    // TODO(gacha): the popup
    public static PopupGachaAppeal? ShowIfEnable(GachaTermEntity term) => null;

    public static void GoToGacha(GachaTermEntity term) =>
        OutgameScreenType.Gacha.TransitionWithParams([GachaService.GetCurrentGachaTerms().ToList().IndexOf(term)]);
}
