/*
 * Stages reward popups, pets, the wheel, offers, adverts and the tracking consent steps. Most
 * pages go through Over, which opens a popup on top of a page and then runs an optional set-up on
 * it; OverConsent does the same for the popups that AttPopupManager owns. Player data a popup
 * depends on is written before the popup is opened. Thumbnail and Marked build the small reward
 * pictures for the overview grid.
 */
using Torvane0.ATT.Runtime;

namespace Torvane0.Playtest;

/// <summary>Rewards, pets, the wheel and adverts.</summary>
internal static class RewardPages
{
    /// <summary>
    /// Read from the table on each use; the pet pages share it so that they show the same pet.
    /// </summary>
    private static PetInfoEntity Pet => MasterDatas.List<PetInfoEntity>().Get(7);

    [Gallery("rewards/PopupCoin")]
    public static void Coin(ScriptRun run) => Over<PopupCoin>(popup =>
    {
        popup.Init(RewardType.Coin, 100);
        popup.ActivateAdBonusButtonMultiply(RewardType.Coin, 2);
    });

    /// <summary>
    /// The same popup with a bonus text and its advert button turned off, in contrast to the page
    /// above, where the button is turned on.
    /// </summary>
    [Gallery("rewards/PopupCoin-bonus")]
    public static void Bonus(ScriptRun run) => Over<PopupCoin>(popup =>
    {
        popup.Init(RewardType.Gem, 60);
        popup.RefreshBonusText(2);
        popup.DisableAdBonusButton();
    });

    [Gallery("rewards/PopupCoin-skin")]
    public static void Skin(ScriptRun run) => Over<PopupCoin>(popup => popup.Init(RewardType.SkinRandom, 27));

    /// <summary>
    /// The range drops the first and the last reward type, so an enum of ten values would give
    /// eight pictures. Types with a parameter get 1 as their value and the rest get 1200, an amount
    /// with four digits to test the width of the text. The second row shows one picture for each
    /// state.
    /// </summary>
    [Gallery("rewards/thumbnails")]
    public static void Thumbnails(ScriptRun run) => UiPages.Show(Backdrop(), Column(
        GridOf(6, new Vector2(88),
            [.. Enum.GetValues<RewardType>()[1..^1].Select(type => Thumbnail(type, type.HasParam() ? 1 : 1200).Node)]),
        Row([.. Enum.GetValues<StateRewardThumb>().Select(Marked)])).At(Anchor.Center));

    [Gallery("rewards/buttons")]
    public static void Buttons(ScriptRun run)
    {
        // Both buttons get the same texts, so only their state differs: one is at 1 of 3, the
        // other at 3 of 3.
        var (open, spent) = (Node.Create<ShopVideoButton>(), Node.Create<ShopVideoButton>());
        open.Data.Value = new(true, 0, 1, 3, true, false, 4, "動画を見る", "受け取る");
        spent.Data.Value = new(true, 0, 3, 3, false, true, 0, "動画を見る", "受け取る");
        UiPages.Show(Backdrop(), Column(Row(Node.Create<VideoAdButton>(), Node.Create<ShareButton>()).Gap(64), open, spent)
            .Gap(80).At(Anchor.Center));
    }

    [Gallery("rewards/PopupMultiReward")]
    public static void Several(ScriptRun run) => Over<PopupMultiReward>(popup => popup.Data.Value = new(
        [(RewardType.Coin, 100), (RewardType.Skin, 13), (RewardType.Gem, 5), (RewardType.Word, 3)], CanShowBonus: true, HasGotBonus: true));

    [Gallery("rewards/PopupLvUp")]
    public static void Level(ScriptRun run) => Over<PopupLvUp>(popup => popup.Init(MasterDatas.List<LevelUpEntity>().Get(12)));

    [Gallery("rewards/PopupMaskReward")]
    public static void WonSkin(ScriptRun run) => Over<PopupMaskReward>(popup => popup.Init("宝箱のスキン", SkinService.GetSkin(25), null));

    [Gallery("rewards/PopupGachaSkinMax")]
    public static void Evolve(ScriptRun run) =>
        Over<PopupGachaSkinMax>(popup => popup.Init(SkinService.GetSkin(1), PopupGachaSkinMax.SkinMaxType.Evolve, null));

    [Gallery("rewards/PopupApril")]
    public static void Doodle(ScriptRun run) => Over<PopupApril>();

    [Gallery("rewards/PopupAppFederation")]
    public static void Linked(ScriptRun run) => Over<PopupAppFederation>(popup => popup.Init());

    [Gallery("rewards/PopupAppFederationCampaign")]
    public static void Link(ScriptRun run) => Over<PopupAppFederationCampaign>();

    [Gallery("rewards/PopupAppFederationPetList")]
    public static void LinkedPet(ScriptRun run) => Over<PopupAppFederationPetList>(popup =>
    {
        popup.Init(Pet, isAppearRate: true);
        popup.SetHeaderTitle("連携限定ペット");
    });

    [Gallery("rewards/PopupPetList")]
    public static void PetCard(ScriptRun run) => UiPages.Over(() => RewardApplyService.ShowAndApplyPet(Pet.id, null));

    /// <summary>
    /// The pet gets exactly the experience listed for level 2, so the popup is staged right on that
    /// threshold.
    /// </summary>
    [Gallery("rewards/PopupPetlevelup")]
    public static void PetLevel(ScriptRun run) => Over<PopupPetlevelup>(popup => popup.Init(Pet.id, Pet.ExpLv2));

    [Gallery("rewards/PopupPetChance")]
    public static void PetChance(ScriptRun run) => Over<PopupPetChance>(popup => popup.Init(Pet));

    [Gallery("rewards/PopupHomePet")]
    public static void EggTimer(ScriptRun run)
    {
        // The last egg lies 120 before now. It is written before the popup opens, so the popup
        // starts from this time.
        PlayerDatas.PlayerEntity.LastEggGotAt = (int)MWUtil.Time.GetNow() - 120;
        UiPages.Over(() => PopupHomePet.Open());
    }

    /// <summary>
    /// The animator is looked up by the number of the reward type, hence the cast.
    /// </summary>
    [Gallery("rewards/EggAnimator")]
    public static void Egg(ScriptRun run) => UiPages.Over(() => EggAnimator.Get((int)RewardType.RainbowEgg)!.Show(null));

    [Gallery("rewards/PopupTimeAttackStart")]
    public static void Streak(ScriptRun run)
    {
        // The streak and its deadline are set together, the deadline 5400 after now, so the streak
        // is still running when the popup opens.
        PlayerDatas.PlayerEntity.ContinuousDravikFiveCount = 2;
        PlayerDatas.PlayerEntity.NextDravikFiveTimeLimitAt = (int)MWUtil.Time.GetNow() + 5400;
        Over<PopupTimeAttackStart>();
    }

    [Gallery("rewards/PopupTimeSpin")]
    public static void StreakDone(ScriptRun run) => Over<PopupTimeSpin>();

    [Gallery("rewards/PopupSpinAnimation")]
    public static void Wheel(ScriptRun run) => Over<PopupSpinAnimation>();

    /// <summary>
    /// The offer is built by hand, for 100 coins with a limit count of 3, so the page needs no such
    /// row in the master data.
    /// </summary>
    [Gallery("rewards/PopupSpecialChance")]
    public static void Shortage(ScriptRun run) => UiPages.Over(() => PopupSpecialChance
        .ShowAsync(new() { item_type = (int)RewardType.Coin, item_params = "100", limit_count = 3 }, new()).Forget());

    [Gallery("rewards/PopupSpecialChanceWolf")]
    public static void WolfOffer(ScriptRun run) => UiPages.Over(() => PopupSpecialChanceWolf.Create(null));

    [Gallery("rewards/PopupWordSelect")]
    public static void Words(ScriptRun run)
    {
        // Opens each word in the table first, so the popup has the full choice to show.
        MasterDatas.List<EmotionWordEntity>().ForEach(word => EmotionWordService.Open(word.id));
        Over<PopupWordSelect>();
    }

    [Gallery("rewards/PopupInterstitial")]
    public static void Waiting(ScriptRun run) => Over<PopupInterstitial>();

    [Gallery("rewards/PopupShare")]
    public static void Share(ScriptRun run) => Over<PopupShare>(popup => popup.Init(Art.Sprite("Backgrounds/Win"), () => { }));

    /// <summary>
    /// Turning off KeepAcrossScenes lets the advert go with its scene instead of staying on top of
    /// the next picture.
    /// </summary>
    [Gallery("rewards/HouseAdvert")]
    public static void Advert(ScriptRun run) => Node.Create(new HouseAdvert(isRewarded: true)).Node.KeepAcrossScenes = false;

    [Gallery("rewards/consent-ask")]
    public static void Consent(ScriptRun run) => OverConsent(popups => popups.ShowPopupPrePermission());

    [Gallery("rewards/consent-alert")]
    public static void ConsentAlert(ScriptRun run) => OverConsent(popups => popups.ShowPopupAlert());

    [Gallery("rewards/consent-steps")]
    public static void ConsentSteps(ScriptRun run) => OverConsent(popups => popups.ShowPopupForDenied());

    /// <summary>
    /// Makes a thumbnail and passes the value on, except for two types whose value is replaced by
    /// 0: a ticket asked for with 1 is drawn with 0.
    /// </summary>
    private static RewardThumbnail Thumbnail(RewardType type, int value)
    {
        var thumbnail = Node.Create<RewardThumbnail>();
        // These two have a picture for each row, and no rows are shipped.
        thumbnail.Init(type, type is RewardType.SkinExchangeTicket or RewardType.RealPresent ? 0 : value);
        return thumbnail;
    }

    private static Node Marked(StateRewardThumb state)
    {
        var thumbnail = Thumbnail(RewardType.Coin, 300);
        thumbnail.RefreshState(state);
        // Only the None state gets the rainbow, so the row shows it once, apart from the marks of
        // the other states.
        thumbnail.SetBgRainbow(state == StateRewardThumb.None);
        return thumbnail;
    }

    /// <summary>
    /// Runs one step on the shared manager, inside UiPages.Over.
    /// </summary>
    private static void OverConsent(Action<AttPopupManager> show) => UiPages.Over(() =>
    {
        show(AttPopupManager.I);
        // The manager is a single shared instance, so the flag is turned off here to let its node
        // go when the scene changes.
        AttPopupManager.I.Node.KeepAcrossScenes = false;
    });

    /// <summary>
    /// Opens the popup and then runs init on it, both inside UiPages.Over, so init can count on an
    /// opened popup. Without init the popup is shown just as it opens.
    /// </summary>
    private static void Over<T>(Action<T>? init = null) where T : BasePopup => UiPages.Over(() =>
    {
        var popup = BasePopup.Open<T>()!;
        init?.Invoke(popup);
    });
}
