/*
 * Builds the levels of the current wolf pass term and finds where a total of points falls among
 * them. The list is made afresh on each call: BuildLevel turns each master row into a level with
 * free and paid rewards, then repeats of the last row follow, depending on the player's progress.
 * Locate walks that list for the public lookups by points.
 */
namespace Torvane0.Database.Service;

partial class WolfService
{
    private const int MaxRepeatLevels = 1000;

    private static WolfPassEntity? CurrentTerm => BattlePassType.Wolf.GetCurrentPassData() is WolfPassEntity { id: > 0 } term ? term : null;

    /// <summary>The levels of the current term. The last one repeats, up to the next repeat that the player has yet to reach.</summary>
    public static List<PassDataDetailEntity> GetCurrentPassDataDetails()
    {
        if (CurrentTerm is not { } term)
            return [];

        var rows = MasterDatas.List<WolfPassLvEntity>().FindAll(row => row.table_id == term.lv_table_id);
        // A level's id is its place in this order plus one, and the player's progress is stored
        // under that id, so reordering the rows would move progress to other levels.
        var levels = rows.Select((row, index) => BuildLevel(term, row, index, rewardOrder: index)).ToList();
        if (levels.Count == 0)
            return levels;

        levels[^1].IsLoop = true;
        var hasPremium = BattlePassType.Wolf.HasPremiumPass();
        // With 3 rows, the first repeat has id 4 and the goal and rewards of row 3. If it is
        // reached, id 5 follows, and so on, up to 1000 repeats; at least one is added.
        do
        {
            levels.Add(BuildLevel(term, rows[^1], levels.Count, rewardOrder: rows.Count - 1));
            levels[^1].IsLoop = true;
        }
        while (levels.Count < rows.Count + MaxRepeatLevels && IsReached(levels[^1], hasPremium));

        return levels;
    }

    /// <summary>The level in which a total of points lies.</summary>
    public static PassDataDetailEntity? GetPassDataDetail(int expValue) => Locate(expValue).Level;

    /// <summary>The total at which the last completed level ended.</summary>
    public static int GetTotalExpBefore(int expValue) => Locate(expValue).Before;

    /// <summary>The total at which the level in progress ends.</summary>
    public static int GetTotalExpAfter(int expValue) => Locate(expValue).After;

    private static (PassDataDetailEntity? Level, int Before, int After) Locate(int points)
    {
        var levels = GetCurrentPassDataDetails();
        var sum = 0;
        foreach (var level in levels)
        {
            // The end of a level belongs to the next: with goals 100 and 100, 99 points lie in
            // level 1, but 100 lie in level 2, with Before 100 and After 200.
            if (points < sum + level.Goal)
                return (level, sum, sum + level.Goal);
            sum += level.Goal;
        }

        return (levels.LastOrDefault(), sum, sum);
    }

    private static PassDataDetailEntity BuildLevel(WolfPassEntity term, WolfPassLvEntity row, int index, int rewardOrder)
    {
        var level = new PassDataDetailEntity { id = index + 1, Index = index, DataTableId = term.id, Goal = row.exp };
        (level.FreeRewardType, level.FreeRewardValues) = RewardOf(term.free_reward_table_id, rewardOrder);
        (level.PayRewardType, level.PayRewardValues) = RewardOf(term.premium_reward_table_id, rewardOrder);
        return level;
    }

    private static (RewardType Type, int[] Values) RewardOf(int tableId, int order) =>
        MasterDatas.List<WolfPassRewardEntity>().Find(row => row.table_id == tableId && row.reward_order == order) is { } reward
            ? ((RewardType)reward.item_type, reward.ItemParams())
            : (RewardType.None, []);

    private static bool IsReached(PassDataDetailEntity level, bool hasPremium)
    {
        var row = ProgressOf(level);
        // A received reward counts even when the stored points fall short, so such a row does not
        // end the repeats early.
        return row.Progress >= level.Goal || row.IsFreeReceived || (hasPremium && row.IsPayReceived);
    }

    /// <summary>
    /// A missing row is answered with a new one that is not yet in the table; StoreProgress hands
    /// it over.
    /// </summary>
    private static PlayerWolfPassDetailEntity ProgressOf(PassDataDetailEntity level) =>
        PlayerDatas.List<PlayerWolfPassDetailEntity>().Find(row => row.DataTableId == level.DataTableId && row.DetailId == level.id)
        ?? new() { DataTableId = level.DataTableId, DetailId = level.id };
}
