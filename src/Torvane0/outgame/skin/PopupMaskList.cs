/*
 * Shows a skin's name, picture and stars in a dialog, after choosing which look of it to display.
 * Init picks the look from the thumbnail mode, InitSample from a given player record, and both end
 * in Show, which fills the nodes that Layout made.
 */
namespace Torvane0.Outgame.Popup;

public enum PopupMaskListThumbMode
{
    HumanOneBtn,
    HumanViewOnly,
    HumanViewOnlyAndTappedSkin,
    HumanTwoBtn,
    Blue,
    GatiPartySkinSample,
}

/// <summary>The details of a skin.</summary>
// TODO(skin): the switches for its looks, evolution, the count gauge, the favourite, its word, voice and logo
public sealed class PopupMaskList : BasePopup
{
    private SkinPicture _thumbnail = null!;
    private RarityStars _stars = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupMaskList/PopupMaskList";

    public void Init(SkinEntity skin, PopupMaskListThumbMode thumbMode)
    {
        // The use button starts hidden and appears for HumanTwoBtn alone; the other modes leave
        // just _NoButton.
        _OkButton.SetActive(thumbMode == PopupMaskListThumbMode.HumanTwoBtn);
        Show(thumbMode switch
        {
            PopupMaskListThumbMode.HumanViewOnly => SkinService.GetOriginalSkin(skin.id),
            PopupMaskListThumbMode.HumanViewOnlyAndTappedSkin => skin,
            _ => LookOf(skin, SkinService.GetOriginalPlayerSkin(skin.id)),
        });
    }

    /// <summary>Shows the skin as a proposed party would wear it.</summary>
    public void InitSample(SkinEntity skin, PlayerSkinEntity ps) => Show(LookOf(skin, ps));

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(Showcase(_thumbnail = Node.Create<SkinPicture>().Sized(208)), _stars = Node.Create(new RarityStars(44))),
        buttons: [_NoButton = QuietButton(), _OkButton = PrimaryButton("使う").Hidden()]);

    /// <summary>
    /// Works in three steps: the original of the given skin, the id in use for that original under
    /// ps, then the entity of that id. So it is the player record that decides the look, not the
    /// variant passed in.
    /// </summary>
    private static SkinEntity LookOf(SkinEntity skin, PlayerSkinEntity ps) =>
        SkinService.GetSkin(SkinService.GetSkinIdInUseWithPlayerSkin(SkinService.GetOriginalSkin(skin.id), ps));

    private void Show(SkinEntity look)
    {
        _Title.Text = look.Name;
        _thumbnail.Show(SkinService.ThumbnailPath(look));
        _stars.Show(look.Rarity);
    }
}
