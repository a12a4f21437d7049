namespace Torvane0.Outgame.Popup;

public enum PopupMaskListThumbMode
{
    HumanOneBtn,
    HumanViewOnly,
    HumanViewOnlyAndTappedSkin,
}

/// <summary>The details of a skin.</summary>
// TODO(skin): the other looks, the counts and the buttons of each mode
public sealed class PopupMaskList : BasePopup
{
    private Image _thumbnail = null!;

    public void Init(SkinEntity skin, PopupMaskListThumbMode thumbMode)
    {
        _Title.Text = skin.Name;
        _thumbnail.SetTextureByPathAddressablesAsync(Node, SkinService.ThumbnailPath(skin)).Forget();
    }

    protected override Node Layout() => Dialog(_Title = Heading(), Showcase(_thumbnail = Icon(size: 192)), [_NoButton = QuietButton()]);
}
