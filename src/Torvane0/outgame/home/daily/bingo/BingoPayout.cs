/*
 * Pays for cleared missions, new lines and the finished card, and shows the popups for each.
 * Missions and lines go through GrantAsync, which hands the rewards and the bookkeeping to
 * RewardService together. Completion is checked after the lines, because it reads the line marks
 * that their payment stores.
 */
namespace Torvane0.Outgame;

/// <summary>What the owner of a bingo card pays and shows.</summary>
public static class BingoPayout
{
    public static async Task ShowChallengeReceivePopupsAsync(ChallengeContentData[] datas, CancellationToken cancellationToken)
    {
        // Contents without a mission are dropped here, so they are neither paid nor marked.
        var missions = datas.Select(data => data.Detail).OfType<ChallengeDetailEntity>().ToList();
        await GrantAsync(
            "チャレンジクリア",
            missions.ConvertAll(mission => (mission.RewardType, mission.RewardValue)),
            settle: () => missions.ForEach(ChallengeService.MarkReceived),
            cancellationToken);
        PopupGachaSkinMax.ReceiveAllChallenge(missions);
    }

    public static async Task ShowLinesAndCompletionAsync(
        PopupBingo popupBingo, BingoCellManagerData data, int newBingoCount, CancellationToken cancellationToken)
    {
        // Without new lines completion is still checked, so a full card whose completion reward is
        // outstanding gets it now.
        if (newBingoCount > 0)
            await ShowBingoReceivePopupsAsync(data, newBingoCount, cancellationToken);

        await ShowCompleteIfDueAsync(popupBingo, data.PopupBingoData, cancellationToken);
    }

    public static async Task ShowBingoReceivePopupsAsync(BingoCellManagerData data, int newBingoCount, CancellationToken cancellationToken)
    {
        GAM.I?.PlaySeAsync("se_bingo_bingo").Forget();
        await PlayEffectAsync<PopupBingo_BingoAnimEffect>(cancellationToken);

        var card = data.PopupBingoData;
        var reward = ((RewardType)card.LineReward.RewardTypeInt, card.LineReward.RewardValue);
        // The line states are worked out from the whole grid before paying, and stored through
        // settle.
        var lines = BingoCellManager.GenerateBingoLineDatas(BingoCellManager.GenerateCellDatas(data, BingoCellManager.CellCount));
        // Two new lines give a title with 2 and the line reward listed twice.
        await GrantAsync(
            $"ビンゴ {newBingoCount} 列達成",
            [.. Enumerable.Repeat(reward, newBingoCount)],
            settle: () => card.StoreLines(lines),
            cancellationToken);
    }

    public static async Task ShowCompleteIfDueAsync(PopupBingo popupBingo, PopupBingoData card, CancellationToken cancellationToken)
    {
        // LastCompletedAt is kept per term, so it limits the completion reward to once a term.
        if (!card.HasAllLines || PlayerDatas.List<PlayerBingoEntity>().Get(card.BingoTerm.id).LastCompletedAt > 0)
            return;
        GAM.I?.PlaySeAsync("se_bingo_complete").Forget();
        await PlayEffectAsync<PopupBingo_CompleteAnimEffect>(cancellationToken);

        // Closing this popup hides the card first and then moves to the shop. The card may be gone
        // by then, hence IfAlive.
        var popup = await RewardApplyService.ApplyAndShowResultIfEnable(
            (RewardType)card.Bingo.reward_type_complete_int,
            [.. card.Bingo.reward_params_complete.IntArray().Cast<object>()],
            onClosePopup: () => popupBingo.IfAlive()?.Hide(() => OutgameScreenType.Shop.Transition()),
            title: "コンプリート達成",
            titleCloseButton: "ショップへ",
            settle: () => PlayerDatas.GetOrAdd<PlayerBingoEntity>(card.BingoTerm.id).LastCompletedAt = (long)MWUtil.Time.GetNow());
        // The call above returns the popup while it may still be open, so callers are held here
        // until it is gone.
        await Wait.While(() => popup.IsAlive, cancellationToken);
    }

    private static Task GrantAsync(
        string title, List<(RewardType Type, int Value)> rewards, Action settle, CancellationToken cancellationToken)
    {
        var got = RewardService.Pay(settle, rewards);
        GAM.I?.PlaySeAsync("se_get_item").Forget();
        return PopupMultiReward.ShowAsync(title, got, cancellationToken);
    }

    private static async Task PlayEffectAsync<T>(CancellationToken cancellationToken) where T : BasePopup
    {
        if (BasePopup.Open<T>() is { } effect)
        {
            await effect.ShowAsync();
            effect.IfAlive()?.Node.Destroy();
        }

        // ShowAsync takes no token, so cancellation is checked here, before the caller goes on to
        // pay.
        cancellationToken.ThrowIfCancellationRequested();
    }
}
