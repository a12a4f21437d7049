/*
 * Carries one scratch from the ticket check to the payout, and gives a ticket for a watched video.
 * ExecuteScratchAsync asks the player, draws behind the loading cover, hands the prize to the
 * reward service and then plays the animation. A real present must pass a stock check and be
 * entered on the server before the draw returns it. The ticket is taken in the Settle callback, so
 * a draw that fails costs nothing.
 */
namespace Torvane0.Outgame;

partial class ButtonHomeScratch
{
    public static async Task ExecuteScratchAsync(PopupScratchData data, bool canShowConfirm, CancellationToken cancellationToken)
    {
        if (data.PlayerScratch.TicketCount < 1)
        {
            PopupCommon.Show("チケットが不足しています", "", "");
            return;
        }

        if (canShowConfirm && !await ConfirmAsync(data, cancellationToken))
            return;
        // Null stands for two cases, no weight left to draw or a failed entry on the server, and
        // both end in the same message.
        if (await CommonLoading.I.WhileAsync(() => DrawAsync(data, cancellationToken)) is not { } prize)
        {
            ShowMessage($"{GlobalWord.FailNetworkConnectWord} -1");
            return;
        }

        // The prize is handed over before the animation, and the returned delegate is called after
        // it, so the result is not told while the foil is still being rubbed.
        var tell = RewardApplyService.PayAhead(new(prize.Type, prize.Value)
        {
            Settle = () => UseTicket(data, prize),
            OnAppliedReward = () => ScratchService.I.Reload(withFetchRemainCounts: true),
        });
        await PopupAnime_ScratchExecute.ShowAsync(new(prize.GetRewardEffectType(), prize.Rank), cancellationToken);
        tell();
    }

    private static async Task<bool> ConfirmAsync(PopupScratchData data, CancellationToken cancellationToken)
    {
        var question = "所持しているスクラッチを\n1枚消費して削りますか？\n\n" + $"所持枚数: {data.PlayerScratch.TicketCount}枚".Yellow();
        return (await PopupCommon.ShowAsync("スクラッチくじ確認", question, "閉じる", "挑戦する", cancellationToken)).IsOk;
    }

    /// <summary>Null when nothing is left to draw, or a real present's win could not be entered on the server.</summary>
    private static async Task<ScratchRewardCellData?> DrawAsync(PopupScratchData data, CancellationToken cancellationToken)
    {
        var prize = ScratchService.ExecuteScratch(data);
        // The pattern also fails on null, so an empty draw leaves here together with the ordinary
        // prizes, which need no server.
        if (prize is not { IsRealPresent: true })
            return prize;

        if (await ScratchService.FetchStockAsync(data, prize, cancellationToken) < 1)
        {
            // A present that is out of stock is dropped and the draw repeated among the rest. The
            // list gets shorter with each round, so the recursion ends, at the latest with an
            // empty list and null. The caller's data keeps its full list.
            var others = Array.FindAll(data.ScratchRewardCellDatas, cell => cell != prize);
            return await DrawAsync(data with { ScratchRewardCellDatas = others }, cancellationToken);
        }

        var score = RealPresentUtil.GetScoreValue(data.ScratchTerm.StartDateTime);
        // The entry goes under the same ranking id that FetchStockAsync counts, which is how this
        // win lowers the stock for later draws.
        var result = await EventGameService.PostScoreAsync(
            ScratchService.GenerateRankingId(data, prize), score, -1, false, cancellationToken);
        return result == RankAPIResult.Success ? prize : null;
    }

    private static void UseTicket(PopupScratchData data, ScratchRewardCellData prize)
    {
        // Lowers the count on the entity itself, which the popup's data refers to, and adds the
        // history row that CellOf later counts as a win.
        data.PlayerScratch.TicketCount--;
        PlayerDatas.AddIfEnable(new PlayerScratchHistoryEntity
        {
            Uuid = Guid.NewGuid().ToString(),
            ScratchTermId = data.ScratchTerm.id,
            ScratchRewardId = prize.ScratchReward.id,
            GotAt = (long)MWUtil.Time.GetNow(),
        });
    }

    private static void ShowMessage(string message) => GlobalEventDispatcher.Invoke(DispatchEventType.ShowMessagePopup, "", message);

    private async Task EarnTicketAsync()
    {
        if (await CommonLoading.I.WhileAsync(() => AnaLogType.EVW_ScratchTicketVideo.ShowRewardVideoAdAsync(Lifetime)))
            await RewardApplyService.ApplyAndShowResultIfEnable(
                RewardType.ScratchTicket, [1], onClosePopup: () => ScratchService.I.Reload(true));
        else
            VideoFailure.Report();
    }
}
