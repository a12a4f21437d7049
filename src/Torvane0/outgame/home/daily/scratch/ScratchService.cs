/*
 * Builds a snapshot of the running term, publishes it in Data and draws prizes from it. Reload
 * makes the snapshot anew and can start a fetch of the real presents' stock. Each answer is stored
 * in the player's data and followed by another Reload, through which CellOf brings the new count
 * into the cells. ExecuteScratch works on the snapshot it is given and changes nothing; taking the
 * ticket and recording the win are up to the caller.
 */
namespace Torvane0.Outgame;

/// <summary>The running scratch term's prizes, the shared stock of its real presents, and the draw.</summary>
public sealed class ScratchService : MWSingletonMonoBehaviour<ScratchService>
{
    /// <summary>
    /// The wait that ReloadIfIntervalOver keeps between fetches; a direct Reload with fetching does
    /// not look at it.
    /// </summary>
    private const int FetchIntervalSeconds = 600;
    private const int LeastFetchedRows = 10;
    /// <summary>
    /// Stands in for the number of winners when the request fails. It is larger than any max_win
    /// below it, so the stock comes out as 0 and the present is not given away unchecked.
    /// </summary>
    private const int WinnersWhenUnknown = 99999;
    private const int RankingIdsPerTerm = 10000;

    public ReactiveProperty<ScratchServiceData> Data { get; } = new();

    /// <summary>Null between terms.</summary>
    public static PopupScratchData? GeneratePopupScratchData()
    {
        if (MasterDatas.FirstUnlocked<ScratchTermEntity>() is not { } term
            || MasterDatas.List<ScratchEntity>().FindById(term.main_id) is not { } scratch)
            return null;

        // Prizes follow the order of the group ids and, within a group, the order of the master
        // list. The order matters, because RankOf turns the position into a rank.
        var prizes = scratch.reward_group_ids.IntArray()
            .SelectMany(group => MasterDatas.List<ScratchRewardEntity>().Where(prize => prize.reward_group_id == group)).ToList();
        return new(
            term,
            scratch,
            [.. prizes.Select((prize, i) => CellOf(term, scratch, prize, RankOf(i, prizes.Count)))],
            PlayerDatas.List<PlayerScratchEntity>().Get(term.id),
            [.. PlayerDatas.List<PlayerScratchHistoryEntity>()],
            term.GetLimitDateTime().HasPassed());
    }

    /// <summary>
    /// Term 12 and reward 345 give 120345. Ids stay distinct as long as reward ids are below 10000.
    /// </summary>
    public static int GenerateRankingId(PopupScratchData popupData, ScratchRewardCellData scratchRewardCellData) =>
        popupData.ScratchTerm.id * RankingIdsPerTerm + scratchRewardCellData.ScratchReward.id;

    /// <summary>
    /// The limit is the score of a win 31 days after the start, so a later entry falls below it and
    /// does not use up stock.
    /// </summary>
    public static bool IsValid(RankingDto rankingDto, long minScoreValue) => rankingDto.Score64 >= minScoreValue;

    /// <summary>Draws a prize by weight; null when none has any.</summary>
    public static ScratchRewardCellData? ExecuteScratch(PopupScratchData data)
    {
        var total = data.ScratchRewardCellDatas.Sum(cell => cell.Weight);
        if (total < 1)
            return null;
        // Weights of 3, 0 and 7 make a total of 10. A lot of 2 falls below zero at the first cell;
        // a lot of 4 goes to 1, stays at 1 and falls to -6 at the third. The lot must be less than
        // the total, or First would find nothing and throw. A weight of 0 cannot win, as it leaves
        // the lot unchanged.
        var lot = Rng.Range(0, total);
        return data.ScratchRewardCellDatas.First(cell => (lot -= cell.Weight) < 0);
    }

    /// <summary>Asks the server how many of a real present are left, and keeps the answer. No answer counts as none left.</summary>
    public static async Task<int> FetchStockAsync(PopupScratchData data, ScratchRewardCellData cell, CancellationToken cancellationToken)
    {
        // With max_win 5 and two valid winners three are left; more winners than max_win give 0,
        // not a negative stock.
        var stock = Math.Max(0, cell.ScratchReward.max_win - await FetchValidUserCountAsync(data, cell, cancellationToken));
        // A caller that was cancelled during the request stops here, before anything is stored.
        cancellationToken.ThrowIfCancellationRequested();
        PlayerDatas.GetOrAdd<PlayerScratchRewardEntity>(data.ScratchTerm.id, cell.ScratchReward.id).RemainCount = stock;
        PlayerDatas.SaveAsync<PlayerScratchRewardEntity>().Forget();
        return stock;
    }

    public void Reload(bool withFetchRemainCounts)
    {
        // The new data must be in place before the fetch starts, because the fetch takes its term
        // and prizes from Data.
        Data.Value = new(GeneratePopupScratchData());
        if (withFetchRemainCounts)
            FetchRemainCountsAsync(Lifetime).Forget();
    }

    /// <summary>The data is always made anew, as tickets and the term may have changed; only the fetch waits for its interval.</summary>
    public void ReloadIfIntervalOver() =>
        Reload(Data.Value.PopupData is { } data && MWUtil.Time.GetRemainTime(FetchIntervalSeconds, data.PlayerScratch.LastFetchedAt) <= 0);

    public async Task FetchRemainCountsAsync(CancellationToken cancellationToken)
    {
        if (Data.Value.PopupData is not { } data)
            return;
        // The requests run side by side on the snapshot taken above, although each answer replaces
        // Data in the meantime.
        await Task.WhenAll(data.ScratchRewardCellDatas.Where(cell => cell.IsRealPresent).Select(async cell =>
        {
            await FetchStockAsync(data, cell, cancellationToken);
            // Shows this answer without waiting for the others. Fetching again here would start an
            // endless round of requests.
            Reload(withFetchRemainCounts: false);
        }));
        // Noted after all requests have ended, so a fetch that throws or is cancelled does not
        // start a new interval. A failed result does not throw; it counts as no stock, and the
        // time is still noted.
        PlayerDatas.GetOrAdd<PlayerScratchEntity>(data.ScratchTerm.id).LastFetchedAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAsync<PlayerScratchEntity>().Forget();
    }

    private static async Task<int> FetchValidUserCountAsync(
        PopupScratchData data, ScratchRewardCellData cell, CancellationToken cancellationToken)
    {
        // Asks for as many rows as there are presents, but for at least 10: a max_win of 3 asks
        // for 10, one of 50 for 50.
        var (result, lines) = await EventGameService.FetchRankingListTopAsync(
            GenerateRankingId(data, cell), Math.Max(LeastFetchedRows, cell.ScratchReward.max_win), canGetPn: false, cancellationToken);
        var minScore = RealPresentUtil.GetMinScoreValue(data.ScratchTerm.StartDateTime);
        return result == RankAPIResult.Success ? lines.Count(line => IsValid(line, minScore)) : WinnersWhenUnknown;
    }

    /// <summary>
    /// Five prizes become A, B, C, D and Hazure. With fifteen, the positions from 10 to 13 share K.
    /// The last position is Hazure whatever its reward type, so the losing prize has to come last
    /// in the master data.
    /// </summary>
    private static ScratchRewardRank RankOf(int index, int count) =>
        index == count - 1 ? ScratchRewardRank.Hazure : (ScratchRewardRank)Math.Min(index, (int)ScratchRewardRank.K);

    private static ScratchRewardCellData CellOf(
        ScratchTermEntity term, ScratchEntity scratch, ScratchRewardEntity prize, ScratchRewardRank rank)
    {
        // An ordinary prize uses max_win as a fixed weight that wins do not lower. The debug
        // switch sets it to 0, which leaves the real presents alone in the draw.
        if (prize.reward_type_int != (int)RewardType.RealPresent)
            return new(DebugService.Scratch.IsOnlyRealPresent ? 0 : prize.max_win, rank, scratch, prize, GetCount: 0);

        // Counts this player's wins of this present in this term; at two the cell's weight becomes
        // 0, whatever the stock.
        var wins = PlayerDatas.List<PlayerScratchHistoryEntity>()
            .Count(win => win.ScratchTermId == term.id && win.ScratchRewardId == prize.id);
        return new(PlayerDatas.List<PlayerScratchRewardEntity>().Get(term.id, prize.id).RemainCount, rank, scratch, prize, wins);
    }
}
