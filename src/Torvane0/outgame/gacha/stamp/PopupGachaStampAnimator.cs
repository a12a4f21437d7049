/*
 * Carries out a draw under the loading screen and then shows its stamp before the scene opens. If
 * a stamp is due and the popup opens, closing the popup grants the stamp's reward and passes the
 * continuation on; otherwise the continuation runs at once. A failed draw ends in a message and
 * stamps nothing.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The stamp card as a draw stamps it, and the road of a draw from its button to the gacha scene.</summary>
public sealed class PopupGachaStampAnimator : PopupGachaStamp
{
    /// <summary>
    /// The landing ends about 2.6 seconds in, which leaves some 3.4 to look at the card.
    /// </summary>
    private const double ShownSeconds = 6;

    public bool IsPurchase
    {
        get => Sheet.IsPurchase;
        set => Sheet.IsPurchase = value;
    }

    /// <summary>Ends once the draw has failed or its stamp step has begun; the scene follows from there.</summary>
    public static async Task ExecuteGachaWithStampAndLoadingAsync(
        int priceId, int termId, bool isFreeCoin, SeededRandom? random, CancellationToken cancellationToken)
    {
        var (price, term) = (MasterDatas.List<GachaPriceEntity>().Get(priceId), MasterDatas.List<GachaTermEntity>().Get(termId));
        var result = await CommonLoading.I!.WhileAsync(() => DrawAsync(price, term, isFreeCoin, random, cancellationToken));
        if (result.IsSuccess())
            ShowStampIfNeeded(price, term, () => GachaGame.Reveal(term));
        else if (result.IsVideoFailure())
            VideoFailure.Report();
        else
            PopupCommon.Show("ガチャエラー", result.Description(), GlobalWord.OK);
    }

    public static void ShowStampIfNeeded(GachaPriceEntity gachaPrice, GachaTermEntity gachaTerm, Action onExecuteGacha)
    {
        if (GachaService.GetNextStamp(gachaPrice, gachaTerm) is not { } stamp || Open<PopupGachaStampAnimator>() is not { } popup)
        {
            onExecuteGacha();
            return;
        }

        // The flag goes first: without a term the sheet ignores it, and the term then fills the
        // cells once. The other way round they would be filled twice and schedule two landings.
        popup.IsPurchase = gachaPrice.ConsumeType() == GachaConsumeType.Purchase;
        popup.GachaTerm = gachaTerm;
        // The stamp found above is captured here, so the reward belongs to the cell that the popup
        // showed.
        popup.OnHide = () => GrantStamp(stamp, gachaPrice, gachaTerm, onExecuteGacha);
    }

    protected override Node Layout() => StampDialog(new GachaStampSheet(canAnimate: true), "スタンプをゲット！");

    protected override void OnStart()
    {
        base.OnStart();
        // In the editor the popup waits for its button; elsewhere the button row is hidden and the
        // popup closes by itself.
        _OkButton.Node.Parent!.Active = ApplicationExtension.IsEditor;
        if (!ApplicationExtension.IsEditor)
            After(ShownSeconds, () => Hide());
    }

    private static async Task<GachaResultType> DrawAsync(
        GachaPriceEntity price, GachaTermEntity term, bool isFreeCoin, SeededRandom? random, CancellationToken cancellationToken)
    {
        // Checked before the record is touched, so a call cancelled by then leaves no debt noted.
        cancellationToken.ThrowIfCancellationRequested();

        // Noted beforehand, so that the draw's own save stores it.
        var card = GachaService.GetNextStamp(price, term) is null ? null : PlayerDatas.GetOrAdd<PlayerGachaStampEntity>(term.id);
        card?.OwedPriceId = price.id;
        var result = await price.ExecuteGachaAsync(term, random, isFreeCoin, cancellationToken);
        // A draw that reports failure earns no stamp, so the debt noted above is taken back.
        if (!result.IsSuccess())
            card?.OwedPriceId = 0;
        return result;
    }

    /// <summary>
    /// Draws the stamp's reward and sends it off with two callbacks, one that goes on to the gacha
    /// and one that stamps the card.
    /// </summary>
    private static void GrantStamp(GachaStampDetailEntity stamp, GachaPriceEntity price, GachaTermEntity term, Action onExecuteGacha)
    {
        var (_, type, value) = GachaService.DrawStampReward(stamp);
        GlobalEventDispatcher.Invoke(
            DispatchEventType.ApplyAndShowResultIfEnableWithoutConfirmPopup,
            type, value, null, onExecuteGacha, () => GachaService.StampCard(price, term));
    }
}
