/*
 * Lists a race's rewards and tells which the player can collect. Each list joins the fixed rows of
 * the table with loop rewards computed on the spot, and GetRewardThumbState compares each with the
 * player's score and receipt. The state checks, the next reward and the past races all build on
 * that same list, so a change to the loop rewards reaches them all.
 */
namespace Torvane0.Database.Service;

partial class RaceService
{
    /// <summary>
    /// Loop rewards take the ids 1001 to 1299. Receipts are keyed by race and reward id, so a table
    /// row of the same race must not use an id in that range.
    /// </summary>
    private const int LoopRewardIdBase = 1000;
    private const int LoopRewardCount = 299;
    private const int DaysToReceive = 7;

    public static List<RaceRewardEntity> GetRewards(SpecialEventType type) => GetRewards(SpecialEventId(type), RewardGroupId(type));

    public static List<RaceRewardEntity> GetRewards(int raceId, int groupId) =>
        [.. FixedRewards(raceId, groupId), .. GetLoopRewards(raceId, groupId)];

    /// <summary>The rewards that repeat at a fixed interval after the last one of the table.</summary>
    public static List<RaceRewardEntity> GetLoopRewards(int raceId, int groupId)
    {
        var race = SpecialEventService.GetEvent(raceId);
        // GetRaceDetail answers an unknown id with a blank row, so a race without details has no
        // loop rewards.
        if (GetRaceDetail(race.ParamId) is not { id: > 0 } detail)
            return [];

        // The base is the last row in table order, not the highest score, so the rows must be
        // sorted by score. With a last score of 5000 and an interval of 1000, the loop runs from
        // 6000 to 304000.
        var baseScore = FixedRewards(raceId, groupId).LastOrDefault()?.score ?? 0;
        return [.. Enumerable.Range(1, LoopRewardCount).Select(step => new RaceRewardEntity(
            LoopRewardIdBase + step, race.id, baseScore + detail.reward_point_interval * step, detail.item_type, detail.item_value))];
    }

    public static StateRewardThumb GetRewardThumbState(SpecialEventType type, RaceRewardEntity raceReward) =>
        GetRewardThumbState(SpecialEventId(type), raceReward);

    /// <summary>
    /// The score is tested first because GetPlayerReward adds a missing receipt row; only rewards
    /// already reached get one.
    /// </summary>
    public static StateRewardThumb GetRewardThumbState(int raceId, RaceRewardEntity raceReward) =>
        GetPlayerData(raceId).Score < raceReward.score ? StateRewardThumb.Locked
        : GetPlayerReward(raceId, raceReward.id).IsReceived ? StateRewardThumb.Received
        : StateRewardThumb.ReadyToReceive;

    public static RaceRewardEntity GetNextReward(SpecialEventType type)
    {
        var score = GetPlayerData(SpecialEventId(type)).Score;
        // A score equal to a reward's has reached it, hence the strict comparison. Beyond the last
        // loop reward the result is a blank row.
        return GetRewards(type).Find(reward => reward.score > score) ?? new();
    }

    public static bool IsExistsReceivableReward(SpecialEventType raceType) =>
        ReceivableRewards(SpecialEventId(raceType), RewardGroupId(raceType)).Any();

    /// <summary>What is left from the races of the last week. Each reward names its own race, under which the receipt is kept.</summary>
    public static List<RaceRewardEntity> GetReceivableRewardsOnPastRaces(SpecialEventType type) =>
    [
        .. from race in GetRaceEventEntities()
           where race.SpecialEventType == type && race.HasPastEndDate() && !race.HasPastEndDate(-DaysToReceive * MWUtil.Time.OneDaySeconds)
           from reward in ReceivableRewards(race.id, GetRaceDetail(race.ParamId).reward_group_id)
           select reward.CopyFor(race.id),
    ];

    private static IEnumerable<RaceRewardEntity> FixedRewards(int raceId, int groupId) =>
        MasterDatas.List<RaceRewardEntity>().Where(reward => reward.IsTarget(raceId, groupId));

    private static IEnumerable<RaceRewardEntity> ReceivableRewards(int raceId, int groupId) =>
        GetRewards(raceId, groupId).Where(reward => GetRewardThumbState(raceId, reward) == StateRewardThumb.ReadyToReceive);
}
