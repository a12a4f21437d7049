/*
 * Puts points into the levels of the wolf pass and repairs the player's stored progress. The
 * adding methods write through StoreProgress, which replaces the level's old value and then
 * reports the level. CurrentLevel is asked anew for each step, so once a level is full the next
 * can take the rest. The repair works on the rows directly and starts a save itself if it changed
 * one.
 */
namespace Torvane0.Database.Service;

partial class WolfService
{
    /// <summary>The points of the completed levels.</summary>
    public static int GetPastTotalWp() =>
        GetCurrentPassDataDetails().Where(level => ProgressOf(level).Progress >= level.Goal).Sum(level => level.Goal);

    /// <summary>Adds points to the current level and answers what went beyond its goal. The caller saves.</summary>
    public static int AddPassProgress(int v)
    {
        if (CurrentLevel() is not { } level)
            return 0;

        var total = ProgressOf(level).Progress + v;
        // Stored uncapped: with a goal of 100, 80 points plus 50 leave 130 on the row, and 30 are
        // returned for the next level.
        StoreProgress(level, total);
        return Math.Max(0, total - level.Goal);
    }

    /// <summary>Pours points into one level after another, until none are left or a level takes none.</summary>
    public static void AddPassProgresses(int v)
    {
        while (v > 0)
        {
            var rest = AddPassProgress(v);
            // A level that was already full returns at least what it was given, say 50 of 50; v
            // then becomes 0, or the loop could keep pouring into the same level.
            v = rest < v ? rest : 0;
        }
    }

    public static void AddPassProgressOne()
    {
        if (CurrentLevel() is { } level)
            StoreProgress(level, level.Goal);
    }

    public static void AddPassProgressAll()
    {
        // The last ordinary level and its repeats are marked IsLoop, so they are left as they are.
        foreach (var level in GetCurrentPassDataDetails().Where(level => !level.IsLoop && ProgressOf(level).Progress < level.Goal))
            StoreProgress(level, level.Goal);
    }

    public static void RestorePremiumPass(int priceId)
    {
        const BattlePassType pass = BattlePassType.Wolf;
        if (!pass.HasPremiumPass())
            pass.AddPurchasePremiumPassHistory(BattlePassService.GetBattlePassPrice(priceId), pass.GetCurrentPassData().id);
    }

    /// <summary>Progress is never negative, and a level whose reward was received is always complete.</summary>
    public static void RestoreWolfPointsIfNeeded()
    {
        if (BattlePassService.CurrentType != BattlePassType.Wolf
            || !MasterDatas.GetBoolParam("is_enable_restore_wp", true)
            || CurrentTerm is not { } term)
        {
            return;
        }

        var levels = GetCurrentPassDataDetails();
        var hasChanged = false;
        foreach (var row in PlayerDatas.List<PlayerWolfPassDetailEntity>().Where(row => row.DataTableId == term.id))
        {
            // With a goal of 100, a received row at 40 is raised to 100; a row at -5 without a
            // received reward is raised to 0.
            var least = row.IsFreeReceived || row.IsPayReceived ? levels.Get(row.DetailId).Goal : 0;
            // Must come before the assignment below, which would hide the difference.
            hasChanged |= row.Progress < least;
            row.Progress = Math.Max(row.Progress, least);
        }

        if (hasChanged)
            PlayerDatas.SaveAsync<PlayerWolfPassDetailEntity>().Forget();
    }

    private static PassDataDetailEntity? CurrentLevel() =>
        BattlePassType.Wolf.GetCurrentPassDataDetail() is { id: > 0 } level ? level : null;

    private static void StoreProgress(PassDataDetailEntity level, int progress)
    {
        var row = ProgressOf(level);
        row.Progress = progress;
        PlayerDatas.AddIfEnable(row);
        // The current level is read after the row is stored, so the call gets both the level that
        // was written and the one that is current now.
        AnalyticsService.SendWolfPassLevelIfNeeded(level, BattlePassType.Wolf.GetCurrentPassDataDetail());
    }
}
