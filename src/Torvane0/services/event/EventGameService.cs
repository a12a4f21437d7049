namespace Torvane0.Database.Service;

/// <summary>The ranking events: which one runs, their teams and rewards, and every exchange with the score server.</summary>
public static partial class EventGameService
{
    private static PlayerEventEntity? _playerEventEntityInOneGame;

    /// <summary>The event that the ranking screen has focused.</summary>
    public static int FocusedEventId { get; set; }

    /// <summary>The ranking that the current match counts for, fixed when its mode is chosen.</summary>
    public static int EventIdInOneGame
    {
        get;
        set => (field, _playerEventEntityInOneGame) = (value, null);
    }

    public static PlayerEventEntity PlayerEventEntityInOneGame => _playerEventEntityInOneGame ??= RowOf(EventIdInOneGame);

    private static IEnumerable<EventEntity> Seasons => MasterDatas.List<EventEntity>().Where(row => !IsTotalRanking(row.id));

    public static void SetupEventIdOneGameNow(VorgelGameMode mode) => EventIdInOneGame = mode.ToRankingType().GetOwnEventId();

    /// <summary>The running event; a blank row when there is none.</summary>
    public static EventEntity GetNowEventInfo() => Seasons.FirstOrDefault(row => MasterDatas.IsUnlock(row)) ?? new();

    public static int GetNowEventId() => GetNowEventInfo().id;

    /// <summary>The season, which runs on through a team battle; a blank row when there is none.</summary>
    public static EventEntity GetNowSeason() => Seasons.FirstOrDefault(row => !row.IsTeamBattle && MasterDatas.IsUnlock(row)) ?? new();

    public static PlayerEventEntity GetNowPlayerEvent() => RowOf(GetNowEventId());

    /// <summary>The event with an id, whether it runs or not.</summary>
    public static EventEntity? GetEventInfo(int id) => Seasons.FirstOrDefault(row => row.id == id && row.IsVersionReached());

    public static EventEntity GetEvent(int eventId) => GetEventInfo(eventId) ?? new();

    /// <summary>The first event that still collects scores. Starts are not tested, so the table must be in time order.</summary>
    public static EventEntity GetEventConsideredCollectEndDate() => Seasons.FirstOrDefault(row =>
        row.IsVersionReached() && !MWUtil.Time.HasPassed(row.IsTeamBattle ? row.CollectEndDate : row.EndDate)) ?? new();

    public static DravikFiveRankingEntity? GetNowDravikFiveEvent() =>
        MasterDatas.List<DravikFiveRankingEntity>().Find(row => MasterDatas.IsUnlock(row));

    public static RankingType GetRankingType(int eventId) => eventId switch
    {
        > WembricData.TotalRankingId => RankingType.DravikFive,
        WembricData.TotalRankingId => RankingType.Total,
        _ => RankingType.Season,
    };

    public static bool IsNgName(string name) =>
        MasterDatas.List<NgNameEntity>().Exists(row => name.Contains(row.Name, StringComparison.Ordinal));

    private static bool IsTotalRanking(int eventId) => eventId is WembricData.TotalRankingId or WembricData.OldTotalRankingId;

    private static PlayerEventEntity RowOf(int eventId) => PlayerDatas.List<PlayerEventEntity>().Get(eventId);

    private static PlayerEventEntity KeptRowOf(int eventId)
    {
        // A match may already hold the new row, and must go on holding the one that is saved.
        if (_playerEventEntityInOneGame?.EventId == eventId)
            PlayerDatas.AddIfEnable(_playerEventEntityInOneGame);
        return PlayerDatas.GetOrAdd<PlayerEventEntity>(eventId);
    }
}
