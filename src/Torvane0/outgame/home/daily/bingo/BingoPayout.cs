namespace Torvane0.Outgame;

/// <summary>What the owner of a bingo card pays and shows. Each reward is saved together with the mark that it has been paid.</summary>
public static class BingoPayout
{
    public static async Task ShowChallengeReceivePopupsAsync(ChallengeContentData[] datas, CancellationToken cancellationToken)
    {
        var missions = datas.Select(data => data.Detail).OfType<ChallengeDetailEntity>().ToList();
        missions.ForEach(mission => PlayerDatas.GetOrAdd<PlayerChallengeDetailEntity>(mission.id).IsReceived = true);
        await GrantAsync("チャレンジクリア", missions.ConvertAll(mission => (mission.RewardType, mission.RewardValue)), cancellationToken);
        PopupGachaSkinMax.ReceiveAllChallenge(missions);
    }

    public static async Task ShowLinesAndCompletionAsync(
        PopupBingo popupBingo, BingoCellManagerData data, int newBingoCount, CancellationToken cancellationToken)
    {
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
        card.StoreLines(BingoCellManager.GenerateBingoLineDatas(BingoCellManager.GenerateCellDatas(data, BingoCellManager.CellCount)));
        await GrantAsync($"ビンゴ {newBingoCount} 列達成", [.. Enumerable.Repeat(reward, newBingoCount)], cancellationToken);
    }

    public static async Task ShowCompleteIfDueAsync(PopupBingo popupBingo, PopupBingoData card, CancellationToken cancellationToken)
    {
        if (!card.HasAllLines || PlayerDatas.List<PlayerBingoEntity>().Get(card.BingoTerm.id).LastCompletedAt > 0)
            return;
        GAM.I?.PlaySeAsync("se_bingo_complete").Forget();
        await PlayEffectAsync<PopupBingo_CompleteAnimEffect>(cancellationToken);

        var popup = await RewardApplyService.ApplyAndShowResultIfEnable(
            (RewardType)card.Bingo.reward_type_complete_int,
            [.. card.Bingo.reward_params_complete.IntArray().Cast<object>()],
            onAppliedReward: () => MarkCompleted(card),
            onClosePopup: () => popupBingo.IfAlive()?.Hide(() => OutgameScreenType.Shop.Transition()),
            "コンプリート達成",
            "ショップへ");
        await Wait.While(() => popup.IsAlive, cancellationToken);
    }

    private static void MarkCompleted(PopupBingoData card)
    {
        RewardService.SaveData(false);
        PlayerDatas.GetOrAdd<PlayerBingoEntity>(card.BingoTerm.id).LastCompletedAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAsync<PlayerBingoEntity>().Forget();
    }

    private static Task GrantAsync(string title, List<(RewardType Type, int Value)> rewards, CancellationToken cancellationToken)
    {
        rewards.ForEach(reward => PlayerDatas.ApplyReward((int)reward.Type, reward.Value));
        RewardService.SaveData(false);
        GAM.I?.PlaySeAsync("se_get_item").Forget();
        return PopupMultiReward.ShowAsync(title, rewards, cancellationToken);
    }

    private static async Task PlayEffectAsync<T>(CancellationToken cancellationToken) where T : BasePopup
    {
        if (BasePopup.Open<T>() is { } effect)
        {
            await effect.ShowAsync();
            effect.IfAlive()?.Node.Destroy();
        }

        cancellationToken.ThrowIfCancellationRequested();
    }
}
