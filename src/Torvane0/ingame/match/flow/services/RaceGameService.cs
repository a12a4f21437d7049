namespace Torvane0.Service;

/// <summary>The order in which the racers finished.</summary>
public static class RaceGameService
{
    public static List<string> GoaledPlayerIds { get; } = [];

    public static void RefreshRaceGoaledPlayerIdList(List<PlayerChara> gatiPlayers)
    {
        foreach (var racer in gatiPlayers)
        {
            if (racer.HasRaceGoaled && !GoaledPlayerIds.Contains(racer.PlayerId))
                GoaledPlayerIds.Add(racer.PlayerId);
        }
    }

    /// <summary>Those who finished and then left the room.</summary>
    public static List<string> PlayerIdsInGoalButNotOnMap(List<PlayerChara> playerIdsOnMap) =>
        GoaledPlayerIds.FindAll(id => !playerIdsOnMap.Exists(racer => racer.PlayerId == id));
}
