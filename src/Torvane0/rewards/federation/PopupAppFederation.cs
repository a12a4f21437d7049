/*
 * Shows a gift with three texts from the master data and a button. Init fills the texts and plays
 * the sound, so it needs loaded words and a finished layout, and a second call would play the
 * sound again.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Thanks the player for linking the sister application.</summary>
public sealed class PopupAppFederation : BasePopup
{
    public Label SpecialText { get; private set; } = null!;

    public void Init()
    {
        _Title.Text = MasterDatas.GetWord("app_federation_popup_title");
        _Description.Text = MasterDatas.GetWord("app_federation_popup_description");
        SpecialText.Text = MasterDatas.GetWord("app_federation_popup_special_text");
        // Passing Lifetime ties the sound to the popup, and without a GAM instance the popup
        // simply opens in silence.
        GAM.I?.PlaySeAsync("se_get_item", cancellationToken: Lifetime).Forget();
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(Showcase(Icon("Icons/Menu/Gift", 144)), SpecialText = GoldText(size: Theme.TextLarge), _Description = Paragraph()),
        buttons: [_OkButton = PrimaryButton()]);
}
