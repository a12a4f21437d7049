/*
 * Finds an event's teams in the master tables, and keeps the player's team and its rank in the
 * player's event row. ParseTeamKey splits the score server's keys for both the name lookup and the
 * search by team id. Both writers go through KeptRowOf, so a row that the current match holds is
 * the one that changes; only JoinTeam also starts a save.
 */
namespace Torvane0.Database.Service;

partial class EventGameService
{
    public static List<EventDetailEntity> GetEventDetails(int eventId) =>
        MasterDatas.List<EventDetailEntity>().FindAll(team => team.EventId == eventId);

    public static EventDetailEntity GetEventDetail(int eventId, int teamId) => FindTeam(eventId, teamId) ?? new();

    public static EventDetailEntity GetEventDetailRandom(int eventId) => GetEventDetails(eventId).GetRandom() ?? new();

    public static void JoinTeam(EventDetailEntity team)
    {
        KeptRowOf(team.EventId).TeamId = team.TeamId;
        PlayerDatas.SaveAsync<PlayerEventEntity>().Forget();
    }

    /// <summary>The name of the team behind a key of the score server; empty when there is none.</summary>
    public static string ConvertTeamName(string? wembricTeamName) =>
        ParseTeamKey(wembricTeamName) is { } key ? FindTeam(key.EventId, key.TeamId)?.Name ?? "" : "";

    /// <summary>
    /// The event id in the key is not compared, so the list should hold the lines of one event.
    /// </summary>
    public static RankingDto GetTeamDto(int teamId, List<RankingDto> dtoList) =>
        dtoList.Find(line => ParseTeamKey(line.Name)?.TeamId == teamId);

    /// <summary>Takes the rank of the player's team from a team ranking. Nothing is saved.</summary>
    public static void SetRankForMyTeam(List<RankingDto> dtoList, int eventId)
    {
        var myTeamId = RowOf(eventId).TeamId;
        if (eventId < 1 || myTeamId < 1)
            return;

        var teams = GetEventDetails(eventId);
        // Each key is turned into its team's name, which is then sought among this event's teams.
        // No match gives -1 and leaves the old rank.
        var index = dtoList.FindIndex(line => teams.Find(team => team.Name == ConvertTeamName(line.Name))?.TeamId == myTeamId);
        if (index >= 0)
            KeptRowOf(eventId).TeamRank = dtoList[index].Rank;
    }

    private static EventDetailEntity? FindTeam(int eventId, int teamId) => GetEventDetails(eventId).Find(team => team.TeamId == teamId);

    /// <summary>
    /// Needs exactly three parts and ignores the first: "x-12-3" gives event 12 and team 3, while
    /// "12-3" gives null.
    /// </summary>
    private static (int EventId, int TeamId)? ParseTeamKey(string? key) =>
        key?.Split('-') is [_, var eventId, var teamId] ? (MWEntityMaster.TryParseInt(eventId), MWEntityMaster.TryParseInt(teamId)) : null;
}
