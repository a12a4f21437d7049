/*
 * Keeps the streak, the best streak and the last time of play in the event's player row, the time
 * of payment per reward, and the retry count in preferences. Win lengthens the streak as part of
 * paying the reward. Lose zeroes it and returns a JyankenRun, which Retry takes to restore the
 * streak at the cost of one retry. ResetIfNewDay has to run before a new day's values are read,
 * since the other methods do not look at the date.
 */
namespace Torvane0.Outgame;

/// <summary>What a loss took away, for a video to give back.</summary>
public readonly record struct JyankenRun(int Progress, long LastPlayedAt, int RetryCount);

/// <summary>The records of rock-paper-scissors: the streak, its daily rewards and its retries. The day turns at 15:00.</summary>
public static class JyankenService
{
    public const string KeyRetryCount = "jyanken_retry_count";

    public static int MaxRetryCount => (int)MasterDatas.GetParam("jyanken_max_retry_count", 3);

    public static int RetryCount
    {
        get => Preferences.GetInt(KeyRetryCount);
        private set
        {
            Preferences.SetInt(KeyRetryCount, value);
            Preferences.Save();
        }
    }

    /// <summary>The player's row of the running event.</summary>
    public static PlayerJyankenEntity? Current => GetEnable()?.Record;

    private static long Now => (long)MWUtil.Time.GetNow();

    extension(JyankenEntity jyanken)
    {
        // Reading this may add the row, so callers need no null check.
        public PlayerJyankenEntity Record => PlayerDatas.GetOrAdd<PlayerJyankenEntity>(jyanken.id);

        public List<JyankenRewardEntity> Rewards => MasterDatas.List<JyankenRewardEntity>().FindAll(row => row.jyanken_id == jyanken.id);

        public JyankenRewardEntity? TopReward => jyanken.Rewards.MaxBy(reward => reward.score);

        // True before the first play of the day, when the time is 0, and while a streak is
        // running. After a loss the time is set and the progress is 0, so it is false.
        public bool CanStartFree => jyanken.Record is { LastPlayedAt: < 1 } or { Progress: > 0 };

        public JyankenRewardEntity? RewardAt(int streak) => jyanken.Rewards.Find(reward => reward.score == streak);
    }

    public static JyankenEntity? GetEnable() => MasterDatas.FirstUnlocked<JyankenEntity>();

    public static bool IsReceived(JyankenRewardEntity reward) =>
        PlayerDatas.List<PlayerJyankenRewardEntity>().Get(reward.id).ReceivedAt > 0;

    /// <summary>A reward is paid as it is reached, so none is ever waiting.</summary>
    public static StateRewardThumb GetRewardThumbState(JyankenRewardEntity reward, PlayerJyankenEntity playerData) =>
        playerData.MaxProgress < reward.score ? StateRewardThumb.Locked : StateRewardThumb.Received;

    /// <summary>
    /// End is the upper bound of the draw, so a new hand would have to stand between Goo and End.
    /// </summary>
    public static JyankenCommandType DrawEnemyCommand() => DebugService.Jyanken.IsAlwaysRock
        ? JyankenCommandType.Goo
        : (JyankenCommandType)Rng.Range((int)JyankenCommandType.Goo, (int)JyankenCommandType.End);

    /// <summary>Lengthens the streak, and pays its reward unless that was done today.</summary>
    public static (JyankenResultType Result, bool IsRewarded) Win(JyankenEntity jyanken)
    {
        AnaLogType.jyanken_win.LogEvent();
        var record = jyanken.Record;
        // Looks for the exact next streak: from a progress of 2, only a reward with a score of 3
        // is found.
        var reward = jyanken.RewardAt(record.Progress + 1);
        var isRewarded = reward is not null && !IsReceived(reward);
        // Lengthen must have run by the time Pay returns, because the next line compares the top
        // score with the lengthened progress.
        RewardService.Pay(Lengthen, isRewarded ? [((RewardType)reward!.item_type, reward.item_params.IntArray())] : []);
        return (jyanken.TopReward?.score == record.Progress ? JyankenResultType.WinComplete : JyankenResultType.Win, isRewarded);

        void Lengthen()
        {
            // Progress rises before the comparison: 4 with a best of 4 makes both 5, while 0 with
            // a best of 4 becomes 1 and leaves the best alone.
            record.MaxProgress = Math.Max(record.MaxProgress, ++record.Progress);
            record.LastPlayedAt = Now;
            if (isRewarded)
                PlayerDatas.GetOrAdd<PlayerJyankenRewardEntity>(reward!.id).ReceivedAt = Now;
        }
    }

    public static JyankenRun Lose(JyankenEntity jyanken)
    {
        // Taken before the lines below overwrite all three values, which Retry needs back.
        var lost = new JyankenRun(jyanken.Record.Progress, jyanken.Record.LastPlayedAt, RetryCount);
        Store(jyanken.Record, 0, Now);
        RetryCount = 0;
        return lost;
    }

    public static void Retry(JyankenEntity jyanken, JyankenRun lost)
    {
        Store(jyanken.Record, lost.Progress, lost.LastPlayedAt);
        // Lose has set the stored count to 0, so counting goes on from the run: a loss with 1
        // retry used makes it 2.
        RetryCount = lost.RetryCount + 1;
    }

    public static void ResetIfNewDay(JyankenEntity jyanken)
    {
        var record = jyanken.Record;
        if (record.LastPlayedAt < 1 || MWUtil.Time.IsToday15H(record.LastPlayedAt))
            return;
        RetryCount = 0;
        (record.MaxProgress, record.Progress, record.LastPlayedAt) = (0, 0, 0);
        foreach (var receipt in PlayerDatas.List<PlayerJyankenRewardEntity>())
            receipt.ReceivedAt = 0;
        // The rows and the receipts are cleared together, so both types are saved; the retry count
        // is saved by its own setter.
        PlayerDatas.SaveAsync([typeof(PlayerJyankenEntity), typeof(PlayerJyankenRewardEntity)]).Forget();
    }

    private static void Store(PlayerJyankenEntity record, int progress, long playedAt)
    {
        (record.Progress, record.LastPlayedAt) = (progress, playedAt);
        PlayerDatas.SaveAsync<PlayerJyankenEntity>().Forget();
    }
}
