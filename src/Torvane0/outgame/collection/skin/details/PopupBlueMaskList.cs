/*
 * Shows a monster's picture, name, stars, voice and logo, hiding the name and stars while the
 * monster is unknown. Init fills the popup from the player's record or from values passed in.
 * InitGatiBlue builds on it and adds a panel with level, lifetime and speed.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The details of a monster's skin.</summary>
public sealed class PopupBlueMaskList : BasePopup
{
    private SkinPicture _thumbImage = null!;
    private RarityStars _starParent = null!;
    private GatiBlueStatusComponents _gatiBlueStatus = null!;
    private ButtonIpLogo _buttonIpLogo = null!;

    public Toggle ToggleVoiceBlue { get; private set; } = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupMaskList/PopupBlueMaskList";

    /// <summary>Shows the monster as far as the player knows it.</summary>
    public void Init(SkinEntity skin) => Init(skin, PlayerDatas.List<PlayerBlueEntity>().Get(skin.id).IsOpen, skin.Rarity);

    /// <summary>
    /// Lets the caller decide whether the monster is known and how many stars it has. The voice
    /// toggle and the logo are set up in either case.
    /// </summary>
    public void Init(SkinEntity skin, bool isOpen, int rarity)
    {
        _Title.Text = isOpen ? skin.Name : "？？？";
        _thumbImage.Show(SkinService.ThumbnailPath(skin), isSilhouette: !isOpen);
        // The stars start hidden in the layout, so for an unknown monster they are simply not
        // shown.
        if (isOpen)
            _starParent.Show(rarity);
        SetGatiBlueStatusActive(false);
        ToggleVoiceBlue.OfferVoice(skin.Voice);
        _buttonIpLogo.Refresh(skin.IpLogoId);
    }

    public void InitGatiBlue(SkinEntity skin, string levelText, string lifeTimeText, string speedText)
    {
        // Must come first: Init hides the status panel, which the next line shows again.
        Init(skin);
        SetGatiBlueStatusActive(true);
        _gatiBlueStatus.Show(levelText, lifeTimeText, speedText);
    }

    public void SetGatiBlueStatusActive(bool isActive) => _gatiBlueStatus.SetActive(isActive);

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Row(Showcase(_thumbImage = Node.Create<SkinPicture>().Sized(208)), ToggleVoiceBlue = SkinVoiceToggle.Create()),
            _starParent = Node.Create(new RarityStars(44)).Hidden(),
            _gatiBlueStatus = Node.Create<GatiBlueStatusComponents>().Wide(320).Hidden(),
            _buttonIpLogo = Node.Create<ButtonIpLogo>().Hidden()),
        buttons: [_OkButton = QuietButton()]);
}
