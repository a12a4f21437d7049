namespace Torvane0.Ingame;

/// <summary>The votes of a wolf match. Each player keeps his own in a property: the suspects' ids, latest first.</summary>
public static class WolfVotes
{
    /// <summary>The votes that exile a player.</summary>
    public static int Needed => (int)MasterDatas.GetParam("wolf_deadline_voted_count", 4);

    /// <summary>The votes of the whole room.</summary>
    public static int CountAgainst(string playerId) => Multiplayer.Players.Sum(voter => CastBy(voter).Count(id => id == playerId));

    public static int CountMineAgainst(string playerId) => CastBy(Multiplayer.LocalPlayer).Count(id => id == playerId);

    /// <summary>Adds the votes of a meeting to the local player's.</summary>
    public static void Cast(IEnumerable<string> playerIds)
    {
        string[] votes = [.. playerIds, .. CastBy(Multiplayer.LocalPlayer)];
        Multiplayer.LocalPlayer.SetSourceVotedPlayerIds(string.Join(',', votes));
        WolfService.CompletedVoteCount = votes.Length;
    }

    private static string[] CastBy(RoomPlayer voter) =>
        voter.GetSourceVotedPlayerIds()?.Split(',', StringSplitOptions.RemoveEmptyEntries) ?? [];
}
