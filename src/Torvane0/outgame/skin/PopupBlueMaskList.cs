/*
 * Shows one monster's skin in a dialog, as a full picture or, while the player has not opened it,
 * as a silhouette under a masked name. The caller opens the popup and then calls an Init overload
 * or InitGatiBlue; the short overload looks up openness and rarity for the long one.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The details of a monster's skin.</summary>
// TODO(skin): the voice and the collaboration's logo
public sealed class PopupBlueMaskList : BasePopup
{
    private SkinPicture _thumbImage = null!;
    private RarityStars _starParent = null!;
    private GatiBlueFigures _gatiBlueStatus = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupMaskList/PopupBlueMaskList";

    /// <summary>Shows the monster as far as the player knows it.</summary>
    public void Init(SkinEntity skin) => Init(skin, PlayerDatas.List<PlayerBlueEntity>().Get(skin.id).IsOpen, skin.Rarity);

    public void Init(SkinEntity skin, bool isOpen, int rarity)
    {
        _Title.Text = isOpen ? skin.Name : "？？？";
        _thumbImage.Show(SkinService.ThumbnailPath(skin), isSilhouette: !isOpen);
        // Layout hides the stars, and an unopened monster does not reach this call, so its rarity
        // is not given away.
        if (isOpen)
            _starParent.Show(rarity);
    }

    public void InitGatiBlue(SkinEntity skin, GatiBattlePartyDTO party)
    {
        Init(skin);
        // The figures start hidden too, and this is the one path that reveals them.
        _gatiBlueStatus.SetActive(true);
        _gatiBlueStatus.Show(party);
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Showcase(_thumbImage = Node.Create<SkinPicture>().Sized(208)),
            _starParent = Node.Create(new RarityStars(44)).Hidden(),
            _gatiBlueStatus = Node.Create<GatiBlueFigures>().Wide(320).Hidden()),
        buttons: [_OkButton = QuietButton()]);
}
