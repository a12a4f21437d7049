namespace Torvane0.Database.Service;

/// <summary>Times a race, turns lap times into scores, and finds the rows of the running race.</summary>
public static partial class RaceService
{
    /// <summary>A score is what is left of this many milliseconds, so a faster lap ranks higher.</summary>
    private const double ScoreOfNoTime = 1_000_000;

    public static DateTime RaceStartTime { get; set; }
    public static DateTime RaceFinishTime { get; set; }

    /// <summary>The score, not the time, of the player's best grand prix lap before this one.</summary>
    public static double BestRapTime { get; set; }

    public static double RaceTimeMilliseconds() => (RaceFinishTime - RaceStartTime).TotalMilliseconds;

    public static string RaceTimeMillisecondsString() => $"{RaceTimeMilliseconds() / 1000:f2}";

    /// <summary>From milliseconds.</summary>
    public static double ConvertRapTimeToScore(double rapTime) => rapTime < 1 ? 0 : ScoreOfNoTime - rapTime;

    /// <summary>To seconds.</summary>
    public static double ConvertScoreToRapTime(double score) => score < 1 ? 0 : (ScoreOfNoTime - score) / 1000;

    public static bool IsNewRecord() => BestRapTime < ConvertRapTimeToScore(RaceTimeMilliseconds());

    public static int SpecialEventId(SpecialEventType type) => SpecialEventService.GetNowEventList(type).EventId();

    public static int RewardGroupId(SpecialEventType type) => SpecialEventService.GetNowEventList(type).RewardGroupId();

    /// <summary>One row per race, although a race has a row for each of its daily windows.</summary>
    public static List<SpecialEventEntity> GetRaceEventEntities() =>
    [
        .. MasterDatas.List<SpecialEventEntity>()
            .Where(row => row.SpecialEventType.IsRace())
            .DistinctBy(row => (row.StartDate, row.EndDate)),
    ];

    public static RaceDetailEntity GetRaceDetail(int paramId) => MasterDatas.List<RaceDetailEntity>().FindById(paramId) ?? new();

    /// <summary>The player's row of a race, appended when it is new.</summary>
    public static PlayerRaceEntity GetPlayerData(int raceId) => PlayerDatas.GetOrAdd<PlayerRaceEntity>(raceId);

    /// <summary>The player's row in the running race's grand prix ranking.</summary>
    public static PlayerEventEntity GetPlayerData(SpecialEventType type) => PlayerDatas.List<PlayerEventEntity>().Get(RankingIdOf(type));

    public static PlayerRaceRewardEntity GetPlayerReward(int raceId, int rewardId) =>
        PlayerDatas.GetOrAdd<PlayerRaceRewardEntity>(raceId, rewardId);

    internal static int RankingIdOf(SpecialEventType type) =>
        GetRaceDetail(SpecialEventService.GetNowEventList(type).ParamId()).gp_event_id;
}
