/*
 * Holds a snapshot of what a lobby cell shows, filled from a RoomPlayer by the constructor or by
 * an initialiser in MatchRoomService.InitNpcList. It does not follow later changes of the player,
 * so the lobby builds a new array at each refresh.
 */
namespace Torvane0.Online;

/// <summary>One entry of the lobby: a player, or a computer player, whose ids are empty.</summary>
public readonly record struct MatchRoomPlayerData
{
    public const string DEF_NAME = "ろべち";

    public MatchRoomPlayerData(RoomPlayer player)
    {
        Name = player.GetPlayerName();
        // NickName carries the player's id here, while the shown name comes from GetPlayerName;
        // IsMasterClient below relies on this.
        PlayerId = player.NickName;
        RankingImageId = player.GetRankingImageId();
        SkinId = player.GetSkinId();
        Exp = player.GetExp();
        Rank = player.GetRank();
        Job = player.GetZurezovTitle();
        // Comes from the event running on this client, not from the player passed in.
        Pn = EventGameService.GetNowPlayerEvent().Pn;
        GatiBattleSkinIds = player.GetGatiBattleSkinIds();
        Score = player.GetScore();
        Ticket = player.GetTicket();
        GatherBonus = player.GetGatherBonus();
    }

    /// <summary>
    /// The fallback sits in the getter, so it also covers a default struct value, whose field is
    /// null because no constructor ran.
    /// </summary>
    [System.Diagnostics.CodeAnalysis.AllowNull]
    public string Name { get => string.IsNullOrEmpty(field) ? DEF_NAME : field; init; }

    public string? PlayerId { get; init; }

    public string? RankingImageId { get; init; }

    public int SkinId { get; init; }

    public int Exp { get; init; }

    public int Rank { get; init; }

    [System.Diagnostics.CodeAnalysis.AllowNull]
    public string Job { get => string.IsNullOrEmpty(field) ? TeamJob.Normal.Name() : field; init; }

    /// <summary>How many take part in the running event.</summary>
    public int Pn { get; init; }

    /// <summary>The three party skins, then the party monster's.</summary>
    public int[]? GatiBattleSkinIds { get; init; }

    public double Score { get; init; }

    public int Ticket { get; init; }

    public int GatherBonus { get; init; }
}

public static class MatchRoomPlayerDataExtension
{
    /// <summary>
    /// False while the room has no master.
    /// </summary>
    public static bool IsMasterClient(this MatchRoomPlayerData data) =>
        Multiplayer.MasterClient is { } master && master.NickName == data.PlayerId;
}
