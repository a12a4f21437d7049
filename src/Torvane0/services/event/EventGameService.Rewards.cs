namespace Torvane0.Database.Service;

partial class EventGameService
{
    public static List<EventRewardEntity> GetEventRewardList(int eventId) =>
        MasterDatas.List<EventRewardEntity>().FindAll(row => row.EventId == eventId);

    public static EventRewardEntity? GetEventReward(int eventId, RankTitle rank) =>
        GetEventRewardList(eventId).Find(row => row.RankTitle == rank);

    /// <summary>The reward of a team's rank; a blank row when there is none.</summary>
    public static EventRewardEntity GetEventReward(int eventId, int rank) =>
        GetEventRewardList(eventId).Find(row => row.TeamRankStart <= rank && rank <= row.TeamRankEnd) ?? new();

    /// <summary><see cref="TeamJob.None"/> takes the rewards of every job.</summary>
    public static List<EventJobRewardEntity> GetJobRewardList(int eventId, TeamJob teamRankTitle) =>
        MasterDatas.List<EventJobRewardEntity>().FindAll(row =>
            row.EventId == eventId && row.RewardType != RewardType.None
            && (teamRankTitle == TeamJob.None || row.Job == (int)teamRankTitle));

    /// <summary>The rewards of a team and those for all teams, nearest first.</summary>
    public static List<EventProgressRewardEntity> GetProgressRewardList(int eventId, int teamId) =>
    [
        .. MasterDatas.List<EventProgressRewardEntity>()
            .Where(row => row.EventId == eventId && (row.TeamId == 0 || (row.TeamId > 0 && row.TeamId == teamId)))
            .OrderBy(row => row.Progress),
    ];

    /// <summary>The reward thresholds that a gain of progress has crossed.</summary>
    public static List<int> GetNewProgressList(int eventId, int teamId, int oldProgress, int newProgress) =>
    [
        .. GetProgressRewardList(eventId, teamId).Select(row => row.Progress).Where(at => oldProgress < at && at <= newProgress).Distinct(),
    ];

    public static EventProgressRewardEntity GetNextProgressReward(int eventId, int teamId)
    {
        var progress = RowOf(eventId).FlagProgress;
        return MasterDatas.List<EventProgressRewardEntity>()
            .Find(row => row.EventId == eventId && (row.TeamId < 1 || row.TeamId == teamId) && row.Progress > progress) ?? new();
    }
}
