namespace Torvane0.Outgame;

/// <summary>What the gacha games share: the stage that covers the gacha page, and the way from a score to its draws.</summary>
internal static class GachaGame
{
    private const int AboveTheScreens = 100;

    public static Canvas Stage(string name, params ReadOnlySpan<Node?> children)
    {
        var canvas = Canvas.Create(name, DrawSpace.Camera, AboveTheScreens, [Blocker(Theme.Ink), .. children]);
        canvas.SortingLayer = SortingLayer.UI;
        return canvas;
    }

    /// <summary>Shows the draw that has just been made, from which the player comes back to the term's page.</summary>
    public static void Reveal(GachaTermEntity term)
    {
        GachaService.StartGachaPageIndex = term.PageIndex();
        SceneType.Gacha.Load();
    }

    /// <summary>The one free receipt of a term. It is stamped before the draw, so that the stamp is saved with the prizes.</summary>
    public static async Task<bool> DrawFreeAsync(int priceId, GachaTermEntity term, Action<long> stamp, CancellationToken cancellationToken)
    {
        GachaService.GachaResultMode = GachaResultMode.Normal;
        stamp((long)MWUtil.Time.GetNow());
        var result = await CommonLoading.I.WhileAsync(() => GachaService.ExecuteGachaAsync(priceId, term.id, null, cancellationToken));
        if (result.IsSuccess())
        {
            Reveal(term);
            return true;
        }

        stamp(0);
        var code = ApplicationExtension.IsPrd ? $"{(int)result}" : $"{result}";
        PopupCommon.Show(GlobalWord.CommonErrorTitle, $"ホームに戻ります\n-{code}", GlobalWord.OK, () => OutgameScreenType.Home.Transition());
        return false;
    }

    public static async Task DrawPaidAsync(PopupRendaPurchaseData data, SeededRandom? random, CancellationToken cancellationToken)
    {
        if (data is not { GachaPrice: { } price, GachaTerm: { } term })
            return;

        var isFreeCoin = GachaService.CanDrawFreeCoin(term, price.id);
        if (price.ConsumeType() == GachaConsumeType.GatherToken && !await PopupGatherGachaConfirm.Show(price))
            return;
        await PopupGachaStampAnimator.ExecuteGachaWithStampAndLoadingAsync(price.id, term.id, isFreeCoin, random, cancellationToken)
            .SuppressCancellation();
    }
}
