/*
 * Extends the coin page for a box gacha whose prices are tokens of the current Gather event. It
 * reuses the base's bonus button and adds a button for the box's contents and a banner that leads
 * to the portal. The page passes itself to the banner and to the bingo popup as their delegate, so
 * the portal's taps come back to the two methods here.
 */
namespace Torvane0.Outgame;

/// <summary>The page of the medal event's box gacha. It also owns the portal and the bingo card that open from it.</summary>
[Prefab(PrefabsType.GachaContentMedal)]
public sealed class GachaContentMedal : GachaContentNormal, IPopupGatherPortalDelegate, IPopupBingoDelegate
{
    /// <summary>
    /// The two single draws share the price type GatherToken1, so these explicit ids are what tell
    /// the video draw from the paid one.
    /// </summary>
    private const int SinglePriceId = 20;
    private const int TenPriceId = 21;
    private const int VideoPriceId = 22;
    private const string RewardPictures = "Textures/Outgame/Gather/MedalGachaReward/";

    private HomeBannerGather _bannerGather = null!;
    private Button _buttonReward = null!;
    private ImageRefresher _imageRewardButton = null!;

    public override void Refresh(GachaTermEntity? gachaTerm)
    {
        base.Refresh(gachaTerm);
        // Has to follow the base call, whose banner listener it replaces. Unlike that one, it
        // opens the appeal without looking at the attack flag.
        if (gachaTerm is not null)
            Banner.Button.OnClick.RefreshListenerWithSE(() => PopupGachaAppeal.ShowIfEnable(gachaTerm));
        // Without a current Gather event there is no box to show, and the button is hidden.
        _buttonReward.SetActive(GatherEntityExtension.Current is not null);
        // The id is padded to three digits, so 7 loads the picture "007".
        if (GatherEntityExtension.Current is { } gather)
            _imageRewardButton.RefreshAddressablesAsync(Node, $"{RewardPictures}{gather.main_image_id:000}").Forget();
    }

    public void GatherPortalShopButtonTapped() => OutgameScreenType.Shop.Transition();

    /// <summary>
    /// Passes this page on as the bingo popup's delegate.
    /// </summary>
    public void GatherPortalBingoButtonTapped() => PopupBingo.ShowPopup(this);

    protected override Node Layout() => PageWithBonus(DrawRow(
            Note("引いた景品は箱からなくなるよ"),
            Node.Create(new GachaDrawButton(GachaPriceIdType.GatherToken1, VideoPriceId) { IsNarrow = true, IsVideo = true })
                .Named("DrawVideo"),
            Node.Create(new GachaDrawButton(GachaPriceIdType.GatherToken1, SinglePriceId) { IsNarrow = true, Tone = Tone.Flame })
                .Named("DrawOne"),
            Node.Create(new GachaDrawButton(GachaPriceIdType.GatherToken10, TenPriceId) { IsNarrow = true }).Named("DrawTen")))
        .Holding(
            _buttonReward = Tappable(Card(_imageRewardButton = Node.Create<ImageRefresher>().Sized(64), Outlined("箱の中身"))
                .Gap(0).Padded(Theme.Gap, 8).Snug()).Named("Box").With(new ButtonGatherGacha()).At(Anchor.Top, -96, -248),
            _bannerGather = Node.Create<HomeBannerGather>().At(Anchor.Top, 96, -236));

    // An empty box is changed after the draw's result, unless the game was closed there.
    protected override void OnCreate()
    {
        // Asks for a single prize to test the box. No result means that it is empty, and it is
        // then reset before the player can draw.
        if (GatherService.GetDrawnGachaDetails(1, new(0)).Count == 0)
            GatherService.ResetGacha();
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Gives the banner this page as the receiver of its portal's taps.
        _bannerGather.Data.Value = new(this);
    }
}
