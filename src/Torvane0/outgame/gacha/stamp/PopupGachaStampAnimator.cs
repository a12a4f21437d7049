namespace Torvane0.Outgame.Popup;

/// <summary>The stamp card as a draw stamps it, and the road of a draw from its button to the gacha scene.</summary>
public sealed class PopupGachaStampAnimator : PopupGachaStamp
{
    private const double ShownSeconds = 6;
    private const int TenDraw = 10;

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
        var result = await CommonLoading.I!.WhileAsync(() => price.ExecuteGachaAsync(term, random, isFreeCoin, cancellationToken));
        if (result.IsSuccess())
            ShowStampIfNeeded(price, term, () => LoadGachaScene(term));
        else if (result.IsVideoFailure())
            GlobalEventDispatcher.Invoke(DispatchEventType.ShowMessagePopup, "", "広告の視聴に失敗しました");
        else
            DebugService.ShowDebugPop("ガチャエラー", $"エラーコード : {result.Description()}");
    }

    public static void ShowStampIfNeeded(GachaPriceEntity gachaPrice, GachaTermEntity gachaTerm, Action onExecuteGacha)
    {
        if (NextStamp(gachaPrice, gachaTerm) is not { } stamp || Open<PopupGachaStampAnimator>() is not { } popup)
        {
            onExecuteGacha();
            return;
        }

        popup.IsPurchase = gachaPrice.ConsumeType() == GachaConsumeType.Purchase;
        popup.GachaTerm = gachaTerm;
        popup.OnHide = () => GrantStamp(stamp, gachaTerm, popup.IsPurchase, onExecuteGacha);
    }

    protected override Node Layout() => StampDialog(new GachaStampSheet(canAnimate: true), "スタンプをゲット！");

    protected override void OnStart()
    {
        base.OnStart();
        _OkButton.Node.Parent!.Active = ApplicationExtension.IsEditor;
        if (!ApplicationExtension.IsEditor)
            After(ShownSeconds, () => Hide());
    }

    /// <summary>The stamp that this draw earns, if any.</summary>
    private static GachaStampDetailEntity? NextStamp(GachaPriceEntity price, GachaTermEntity term)
    {
        var card = MasterDatas.List<GachaStampEntity>().Get(term.GachaStampId);
        var isStamped = (card.with_single > 0 || price.DrawCount() == TenDraw)
            && (price.ConsumeType() == GachaConsumeType.Purchase || GachaService.CanShowFreeStampIcon(price, term));
        return isStamped ? card.GetDetails().ElementAtOrDefault(PlayerDatas.List<PlayerGachaStampEntity>().Get(term.id).Progress) : null;
    }

    // The reward's own save stores the card, so that a kill keeps both or neither.
    private static void GrantStamp(GachaStampDetailEntity stamp, GachaTermEntity term, bool isPurchase, Action onExecuteGacha)
    {
        var card = PlayerDatas.GetOrAdd<PlayerGachaStampEntity>(term.id);
        card.FreeDrawnCount += isPurchase ? 0 : 1;
        card.Progress++;
        AnaLogType.get_gacha_stamp.LogEvent(term.id, card.Progress);
        GlobalEventDispatcher.Invoke(
            DispatchEventType.ApplyAndShowResultIfEnableWithoutConfirmPopup,
            stamp.item_type, stamp.item_params.IntArray().FirstOrDefault(), null, onExecuteGacha);
    }

    private static void LoadGachaScene(GachaTermEntity term)
    {
        GachaService.StartGachaPageIndex = term.PageIndex();
        SceneType.Gacha.Load();
    }
}
