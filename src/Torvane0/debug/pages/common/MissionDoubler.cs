/*
 * Brings missions near their goals by doubling the progress stored in the player's rows. Double
 * picks the master missions of a kind, runs the asked number of passes and then starts one save
 * for missions and play time together. DoubleIp2 walks the missions of the current collaboration
 * once. Both send their numbers through Doubled, which keeps the result within int.
 */
namespace Torvane0.Debugging;

/// <summary>Brings missions near their goals in a few taps.</summary>
public static class MissionDoubler
{
    /// <summary>These count other missions, so they follow by themselves.</summary>
    public static bool IsExcluded(TaskChallenge kind) =>
        kind is TaskChallenge.CompDaily or TaskChallenge.CompSeason or TaskChallenge.CompSpecial1 or TaskChallenge.CompSpecial2;

    /// <summary><see cref="TaskChallenge.End"/> means every kind.</summary>
    public static void Double(TaskChallenge kind, int times = 1)
    {
        // End lifts the kind filter but not the exclusion, so an excluded kind yields an empty
        // list even when it is asked for by name.
        var missions = MasterDatas.List<ChallengeDetailEntity>()
            .FindAll(mission => !IsExcluded(mission.Task) && (kind == TaskChallenge.End || mission.Task == kind));
        for (var pass = 0; pass < times; pass++)
        {
            foreach (var mission in missions)
            {
                var row = ChallengeService.GetPlayerData(mission.id);
                row.Progress = Doubled(row.Progress, mission.Task);
                PlayerDatas.AddIfEnable(row);
            }
            // Play time doubles in each pass whatever kind was asked for: with three passes 10
            // becomes 80.
            PlayerDatas.PlayerEntity.TodayPlayTime = Doubled(PlayerDatas.PlayerEntity.TodayPlayTime);
        }
        PlayerDatas.SaveAsync([typeof(PlayerChallengeDetailEntity), typeof(PlayerEntity)]).Forget();
    }

    /// <summary>The running collaboration's missions, which are not saved here.</summary>
    public static void DoubleIp2()
    {
        foreach (var mission in IpService.GetIp2DetailList(IpService.GetCurrentIp2().id).Where(mission => !IsExcluded(mission.TaskId)))
        {
            var row = IpService.GetPlayerData(mission.id);
            row.Progress = Doubled(row.Progress, mission.TaskId, extra: 1);
            PlayerDatas.AddIfEnable(row);
        }
    }

    private static int Doubled(int progress, TaskChallenge kind = TaskChallenge.End, int extra = 0)
    {
        var factor = kind is TaskChallenge.PayCoin or TaskChallenge.WalkCount ? 5 : 1;
        // Zero counts as 1 after doubling, so an untouched mission still moves. The 2L makes the
        // sum a long, and the conversion stops at int.MaxValue instead of wrapping. A WalkCount of
        // 3 gives 3 * 2 * 5 = 30; an ordinary mission at 7 with extra 1 gives 15.
        return int.CreateSaturating(Math.Max(1, progress * 2L) * factor + extra);
    }
}
