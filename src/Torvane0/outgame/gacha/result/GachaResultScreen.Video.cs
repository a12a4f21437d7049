/*
 * Offers an extra draw or a redraw for a video. The offer hangs on the price of the last draw; a
 * random roll decides whether it shows, and RefreshAdditionalVideoGachaButton fills in the title,
 * the uses left and whether it can be tapped. A tap locks the controls, asks first if it is a
 * redraw, and draws again. Success loads the reveal scene, while a refusal or a failure unlocks
 * the screen with its prizes kept.
 */
namespace Torvane0.Outgame;

// The offer of more prizes, or of a redraw, for a video.
partial class GachaResultScreen
{
    private const int Percent = 100;

    /// <summary>
    /// Looked up again at each use. It is null when the last draw has no price, or a price whose
    /// param id is not above 0.
    /// </summary>
    private static AdditionalVideoGachaParamEntity? Offer =>
        Draw.GachaPrice is { AdditionalVideoGachaParamId: > 0 } price ? price.GetAdditionalVideoGachaParam() : null;

    /// <summary>
    /// Decides both the wording of the button and whether the video is skipped, so the two agree.
    /// </summary>
    private static bool IsPaidByPass =>
        Offer?.GachaType() == AdditionalVideoGachaType.AddPlusOne && IsAttackMode && AttackAdSkipService.I.Data.Value.IsInEffectAdSkip;

    /// <summary>
    /// Rolls anew at each call, so calling it again can hide an offer that is already on the
    /// screen. To bring a shown offer up to date, call RefreshAdditionalVideoGachaButton.
    /// </summary>
    public void RefreshAdditionalVideoGachaButtonIfEnable()
    {
        // With an appear_rate of 30, a roll of 29 shows the offer and a roll of 30 does not.
        _offer.Active = Offer is { } offer && Rng.Range(0, Percent) < offer.appear_rate;
        if (_offer.Active)
            RefreshAdditionalVideoGachaButton();
    }

    public void RefreshAdditionalVideoGachaButton()
    {
        if (Offer is not { } offer)
        {
            _offer.Active = false;
            return;
        }

        var price = MasterDatas.List<GachaPriceEntity>().Get(offer.gacha_price_id);
        // A limit_count of 0 means no limit, and as remain is then 0 too, isLimited has to be
        // asked before it. A limit of 3 with 1 used leaves 2.
        var (remain, isLimited) = (Math.Max(offer.limit_count - CountUsedToday(), 0), offer.limit_count > 0);
        // A redraw is not checked for its cost; another offer must be payable at the price that it
        // names.
        var isPayable = offer.GachaType() == AdditionalVideoGachaType.Redraw
            || GachaService.CanConsume(price, isFreeCoin: false, Draw.GachaTerm?.id ?? 0).IsSuccess();

        ToVideoRewardButton.OnClick.RefreshListenerWithSE(() => ExecuteAdditionalVideoGachaAsync(Lifetime).Forget());
        ToVideoRewardButton.Interactable = isPayable && (!isLimited || remain > 0);
        ToVideoRewardButtonTitle.Text = TitleOf(offer, price);
        ToVideoRewardButtonDescription.Text = $"残り回数: {remain}/{offer.limit_count}";
        ToVideoRewardButtonDescription.Node.Parent!.Active = isLimited;
    }

    public async Task ExecuteAdditionalVideoGachaAsync(CancellationToken cancellationToken)
    {
        var isRedraw = Offer?.GachaType() == AdditionalVideoGachaType.Redraw;
        _controls.Interactable = false;
        // The confirmation comes before the draw, and a no stops there. After a success the
        // controls stay locked, since the scene is about to be replaced.
        if ((!isRedraw || await ConfirmRedrawAsync(cancellationToken)) && await DrawAgainAsync(cancellationToken))
            SceneType.Gacha.Load();
        else
            _controls.Interactable = true;
    }

    /// <summary>
    /// Counts both kinds of video draw under this term, so they share one daily limit.
    /// </summary>
    private static int CountUsedToday() => PlayerDatas.List<PlayerGachaHistoryEntity>().Count(row =>
        row.GachaTermId == Draw.GachaTerm?.id
        && row.AdditionalVideoGachaType != AdditionalVideoGachaType.NotVideo
        && MWUtil.Time.IsToday(row.Time));

    private static string TitleOf(AdditionalVideoGachaParamEntity offer, GachaPriceEntity price)
    {
        var isPlus = offer.GachaType() == AdditionalVideoGachaType.AddPlusOne;
        return (IsPaidByPass ? "広告パスで" : "動画視聴で") + (isPlus ? $"+{price.DrawCount()}回" : "引き直し").Yellow() + "ガチャ";
    }

    private static async Task<bool> ConfirmRedrawAsync(CancellationToken cancellationToken) => (await PopupCommon.ShowAsync(
        MasterDatas.GetWord("redraw_warning_title", "本当に引き直しますか？"),
        MasterDatas.GetWord("redraw_warning_desc", "今回のガチャ結果は消えてしまいますがよろしいですか？"),
        GlobalWord.Cancel,
        MasterDatas.GetWord("redraw_warning_yes", "動画視聴"),
        cancellationToken)).IsOk;

    private static async Task<bool> DrawAgainAsync(CancellationToken cancellationToken)
    {
        // Held on to before the draw starts, so that a failure can put them back.
        var shownPrizes = GachaService.GachaResults;

        // The button names the pass, so it does without the video. The draw asks for one before it first waits.
        AttackAdSkipService.IsForceSkipAd = IsPaidByPass;
        // Started here but awaited only once the flag is down again. The flag is static, and left
        // up during the wait it would also reach other videos.
        var drawing = GachaService.ExecuteAdditionalVideoGachaAsync(Draw, cancellationToken);
        AttackAdSkipService.IsForceSkipAd = false;
        var result = await drawing;
        if (result.IsSuccess())
            return true;

        // The prizes on the screen stay the player's, in place of those that were never paid for.
        GachaService.GachaResults = shownPrizes;
        PopupCommon.Show(GlobalWord.CommonErrorTitle, result.IsVideoFailure() ? VideoFailure.Text : $"エラーコード : {result}", GlobalWord.OK);
        return false;
    }
}
