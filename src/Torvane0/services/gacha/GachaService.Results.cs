/*
 * Finishes a draw whose prizes are already in GachaResults. ApplyRewardsAndHistories grants them,
 * counts free draws, adds challenge progress and pieces, records the history and saves once at the
 * end. It takes no payment and does not clear the prizes, so a second call would grant them again.
 * The blue-ball draw uses only GrantResults and AddHistories from here and does its own saving.
 */
namespace Torvane0.Database.Service;

// Granting a draw, and what the result screens ask about it.
partial class GachaService
{
    /// <summary>Whether the all-you-can-draw run has met its blank.</summary>
    public static bool HasResultContainsHazure =>
        LastDrawedGachaParameters.GachaHistories?.Exists(row => row.ItemParam == HazureSkinId) == true;

    /// <summary>Grants <see cref="GachaResults"/>, records the draw and saves.</summary>
    public static GachaResultType ApplyRewardsAndHistories(GachaDrawParameters data, SeededRandom? random = null)
    {
        // A missing price or term is counted and logged under id 0.
        var (priceId, termId) = (data.GachaPrice?.id ?? 0, data.GachaTerm?.id ?? 0);
        GrantResults();
        if (data.IsFreeCoin)
            CountFreeDraw(termId, priceId);
        if (data.GachaPrice is { } price)
            GrantDrawBonuses(price, data.GachaTerm, random);
        data.GachaHistories?.ForEach(row => row.IsHeld = false);
        AddHistories(data.GachaHistories ?? []);
        // For gather prices GetGachaGroupIds returns the gather event's id as the only group, so
        // the first group names the box.
        if (data.GachaPrice.GetGachaPriceType() == GachaPriceType.GatherGacha)
            TakeFromGatherBox(data.GachaGroupIds?.FirstOrDefault() ?? 0);
        // Saved after all the changes above, so that one save covers them.
        RewardService.SaveData();

        AnalyticsService.SendGachaTotalCount(priceId);
        AnaLogType.DrawGacha.LogEvent(priceId, termId);
        return GachaResultType.Ok;
    }

    /// <summary>Whether the kept all-you-can-draw result is that of the present run.</summary>
    public static bool HasSavedInfiniteGacha()
    {
        var kept = PlayerDatas.List<PlayerInfiniteGachaDetailEntity>();
        // Compares the count and the sum of the prize values, so order plays no part: 5, 7 matches
        // 7, 5. The sum is a long because many ids could overflow an int. Without a run the answer
        // is false.
        return LastDrawedGachaParameters.GachaHistories is { } run
            && run.Count == kept.Count
            && run.Sum(row => (long)row.ItemParam) == kept.Sum(row => (long)row.RewardValueInt);
    }

    /// <summary>A new player row, not appended, for each skin among the prizes.</summary>
    public static List<PlayerSkinEntity> GetPlayerSkinsFromGachaResult() => GachaResults
        .Where(prize => prize.ItemType == RewardType.Skin)
        .Select(prize => SkinService.CreateNewPlayerSkin(prize.ItemParam))
        .ToList();

    internal static void AddHistories(List<PlayerGachaHistoryEntity> rows)
    {
        // The history may be long, so it is searched once rather than for every row.
        var table = PlayerDatas.List<PlayerGachaHistoryEntity>();
        var known = table.ToHashSet();
        // Add returns false for a row already known, so one step both filters and registers.
        // Repeats within the new rows are dropped too.
        table.AddRange(rows.Where(known.Add));
    }

    private static void GrantResults()
    {
        for (var i = 0; i < GachaResults.Count; i++)
        {
            var prize = GachaResults[i];
            // Asked before ApplyReward hands the prize over, or a new skin would already be owned.
            // The changed copy has to be put back in the list, hence the loop by index.
            GachaResults[i] = prize with { WasNew = prize.IsNewSkin() };
            PlayerDatas.ApplyReward((int)prize.ItemType, prize.ItemParam);
        }
    }

    private static void CountFreeDraw(int termId, int priceId)
    {
        var row = PlayerDatas.GetOrAdd<PlayerFreeGachaEntity>(termId, priceId);
        row.DrawCount++;
        // GetDrawCountDrawFreeCoin checks this time to see whether the count is still today's.
        row.LastDrawnAt = (long)MWUtil.Time.GetNow();
    }

    private static void GrantDrawBonuses(GachaPriceEntity price, GachaTermEntity? term, SeededRandom? random)
    {
        // Progress grows by the number of items, not by one for each press of the button.
        var count = price.GetItemCount(term, random);
        switch (price.ConsumeType())
        {
            case GachaConsumeType.Coin:
                PlayerDatas.AddChallengeProgress(TaskChallenge.CoinGacha, count);
                break;
            case GachaConsumeType.AttackGem or GachaConsumeType.AttackVideo:
            // The condition belongs to Purchase alone; gem and video draws count on any machine.
            case GachaConsumeType.Purchase when term?.RuleType() == GachaRuleType.AttackNormal:
                PlayerDatas.AddChallengeProgress(TaskChallenge.AttackDrawGacha, count);
                break;
        }

        // Given once for each draw, however many prizes it had, and for every way of paying.
        if (price.PieceCount > 0)
            PlayerDatas.ApplyReward((int)RewardType.Piece, price.PieceCount);
    }

    private static void TakeFromGatherBox(int gatherId)
    {
        // A prize drawn twice raises its progress by 2.
        foreach (var prize in GachaResults)
            PlayerDatas.GetOrAdd<PlayerGatherGachaDetailEntity>(gatherId, prize.GachaDetail?.id ?? 0).Progress++;
    }
}
