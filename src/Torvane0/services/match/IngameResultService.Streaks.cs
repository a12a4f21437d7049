/*
 * Keeps one win-streak counter per reward set in the player's data.
 * InitPlayerConsecutiveWinsReward adds the counters that are missing.
 * SetCurrentConsecutiveWinsRewardId looks up the permanent and the limited set of a mode and
 * stores their ids, so it has to run before the methods that raise or reset the current streak,
 * which work on those two ids. An id of 0 means that no set is open.
 */
namespace Torvane0.Database.Service;

partial class IngameResultService
{
    private static readonly string[] OldStreakRewardFlags =
        ["GotFirstContinuousRewardOnce", "GotSecondContinuousRewardOnce", "GotThirdContinuousRewardOnce"];

    /// <summary>The permanent reward set that the current game counts for; 0 for none.</summary>
    public static int CurrentPermanentConsecutiveWinRewardId { get; set; }

    /// <summary>The limited-time reward set that the current game counts for; 0 for none.</summary>
    public static int CurrentLimitedConsecutiveWinRewardId { get; set; }

    public static void SetCurrentConsecutiveWinsRewardId(ConsecutiveWinGameMode mode)
    {
        CurrentPermanentConsecutiveWinRewardId = GetCurrentConsecutiveWinsRewardId(mode, isPermanent: true);
        CurrentLimitedConsecutiveWinRewardId = GetCurrentConsecutiveWinsRewardId(mode, isPermanent: false);
    }

    /// <summary>
    /// The first matching set in table order wins, so of two open sets for one mode and kind the
    /// later one is passed over.
    /// </summary>
    public static int GetCurrentConsecutiveWinsRewardId(ConsecutiveWinGameMode mode, bool isPermanent) =>
        MasterDatas.List<ConsecutiveWinsRewardEntity>()
            .Find(set => set.GameMode == mode && set.IsPermanent == isPermanent && MasterDatas.IsUnlock(set))?.id ?? 0;

    public static ConsecutiveWinsRewardEntity? GetConsecutiveWinsRewardEntity(int id) =>
        MasterDatas.List<ConsecutiveWinsRewardEntity>().FindById(id);

    public static PlayerConsecutiveWinsRewardEntity? GetPlayerConsecutiveWinsRewardEntity(int id) =>
        PlayerDatas.List<PlayerConsecutiveWinsRewardEntity>().Find(row => row.ConsecutiveWinsRewardId == id);

    public static int GetConsecutiveWinCount(int id) => CounterOf(id)?.WinCount ?? 0;

    /// <summary>
    /// The count replaces the old one as given. An id without a set or counter changes nothing,
    /// though the save still runs.
    /// </summary>
    public static void SetConsecutiveWinCount(int id, int count)
    {
        StoreWinCount(CounterOf(id), count);
        SaveCounters();
    }

    /// <summary>The result saves the streak with all that it pays.</summary>
    public static void IncreaseConsecutiveWinsCount(int id) => StoreWinCount(CounterOf(id), GetConsecutiveWinCount(id) + 1);

    /// <summary>
    /// Asks only for the player's counter, not for the master row as CounterOf does, so the streak
    /// of a set that has left the master data is cleared as well.
    /// </summary>
    public static void ResetConsecutiveWinsCount(int id)
    {
        StoreWinCount(id == 0 ? null : GetPlayerConsecutiveWinsRewardEntity(id), 0);
        SaveCounters();
    }

    public static void IncreaseCurrentConsecutiveWinsCount()
    {
        IncreaseConsecutiveWinsCount(CurrentPermanentConsecutiveWinRewardId);
        IncreaseConsecutiveWinsCount(CurrentLimitedConsecutiveWinRewardId);
    }

    public static void ResetCurrentConsecutiveWinsCount()
    {
        ResetConsecutiveWinsCount(CurrentPermanentConsecutiveWinRewardId);
        ResetConsecutiveWinsCount(CurrentLimitedConsecutiveWinRewardId);
    }

    private static PlayerConsecutiveWinsRewardEntity? CounterOf(int id) =>
        GetConsecutiveWinsRewardEntity(id) == null ? null : GetPlayerConsecutiveWinsRewardEntity(id);

    private static void StoreWinCount(PlayerConsecutiveWinsRewardEntity? counter, int count) => counter?.WinCount = count;

    private static void InitPlayerConsecutiveWinsReward()
    {
        // Has to be read before the loop: the first counter added would make the list non-empty,
        // and a survival set later in the table would lose the old streak.
        var isMigrated = PlayerDatas.List<PlayerConsecutiveWinsRewardEntity>().Count > 0;
        // Closed sets get a counter too, so one is there when they open. FindAll makes a separate
        // list, which the additions below cannot disturb.
        var newSets = MasterDatas.List<ConsecutiveWinsRewardEntity>().FindAll(set => GetPlayerConsecutiveWinsRewardEntity(set.id) == null);
        foreach (var set in newSets)
        {
            var counter = new PlayerConsecutiveWinsRewardEntity { ConsecutiveWinsRewardId = set.id };
            if (!isMigrated && set is { IsPermanent: true, GameMode: ConsecutiveWinGameMode.Survival })
                TakeOverOldStreak(counter);
            PlayerDatas.AddIfEnable(counter);
        }

        if (newSets.Count > 0)
            SaveCounters();
    }

    /// <summary>
    /// Carries the older single streak into the new counter. The flags count only up to the first
    /// unset one: with first and third set, one step is taken. For reward counts 3, 5 and 10, two
    /// flags in a row give a mark of 5, and no flag gives 0.
    /// </summary>
    private static void TakeOverOldStreak(PlayerConsecutiveWinsRewardEntity counter)
    {
        var stepsTaken = OldStreakRewardFlags.TakeWhile(flag => Preferences.GetInt(flag, 0) != 0).Count();
        counter.WinCount = PlayerDatas.PlayerEntity.ContinuousWinCount;
        counter.LastReceivedWinCount = MasterDatas.GetContinuousRewardCounts().Take(stepsTaken).LastOrDefault();
    }

    /// <summary>
    /// Starts the save and does not wait for it, so callers go on before it has finished.
    /// </summary>
    private static void SaveCounters() => PlayerDatas.SaveAsync<PlayerConsecutiveWinsRewardEntity>().Forget();
}
