namespace Torvane0.Outgame.Popup;

/// <summary>The details of a monster's skin.</summary>
// TODO(skin): the stars, and the mask over a monster that is not owned
public sealed class PopupBlueMaskList : BasePopup
{
    private Image _thumbnail = null!;

    public void Init(SkinEntity skin, bool isOpen, int rarity, Action? onCloseCb)
    {
        _Title.Text = skin.Name;
        _thumbnail.SetTextureByPathAddressablesAsync(Node, SkinService.ThumbnailPath(skin)).Forget();
        OnHide += onCloseCb;
    }

    protected override Node Layout() => Dialog(_Title = Heading(), Showcase(_thumbnail = Icon(size: 192)), [_NoButton = QuietButton()]);
}
