/*
 * Shows the name and picture of a skin under a title that the opener chooses; it grants nothing
 * itself.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Shows a skin that the player has won.</summary>
public sealed class PopupMaskReward : BasePopup
{
    private Image _thumbnail = null!;

    public void Init(string title, SkinEntity skin, Action? onClose)
    {
        (_Title.Text, _Description.Text) = (title, $"「{skin.Name}」獲得！");
        _thumbnail.SetTextureByPathAddressablesAsync(Node, SkinService.ThumbnailPath(skin)).Forget();
        // Added to both events, so that it runs whichever way the player answers. Init should run
        // once per popup, or onClose is added again.
        OkEvent += onClose;
        NoEvent += onClose;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(Showcase(_thumbnail = Icon(size: 208).Named("Thumbnail"), 320), _Description = Paragraph(size: Theme.TextLarge)),
        buttons: [_OkButton = PrimaryButton()],
        close: _NoButton = CloseButton());
}
