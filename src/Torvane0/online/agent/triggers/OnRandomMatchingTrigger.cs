/*
 * Asks for a random room that matches the filter and, when that fails, joins or creates one in
 * Lobby.SqlLobby; RoomEntryTrigger turns the final notifications into the answer.
 */
namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;

/// <summary>Joins any room that fits, or else makes one.</summary>
public sealed class OnRandomMatchingTrigger : RoomEntryTrigger<RandomMatchingRequest>
{
    private const string Refused = "Failure Request Random Matching";

    public override void Fire(RandomMatchingRequest request)
    {
        if (!Multiplayer.IsConnected)
            ThrowOnError("Failure Random Matching : not connect photon network");
        else if (!Multiplayer.JoinRandomRoom(FilterOf(request), request.TypedLobby))
            ThrowOnError(Refused);
    }

    /// <summary>
    /// Finding no room is not yet a failure, so the stream stays open unless this second request is
    /// refused.
    /// </summary>
    public override void OnJoinRandomFailed(short code, string message)
    {
        if (!PhotonNetworkExtension.JoinOrCreateRoom(PhotonNetworkExtension.Lobby.SqlLobby))
            ThrowOnError(Refused);
    }

    /// <summary>
    /// A property C0 of 1 with the filter C1 &gt; 2 gives C0 == 1 AND C1 &gt; 2. Null or empty
    /// conditions drop out, so with none at all the filter is empty.
    /// </summary>
    private static string FilterOf(RandomMatchingRequest request) => string.Join(" AND ", (request.ExpectedCustomRoomProperties ?? [])
        .Select(entry => $"{entry.Key} == {(entry.Value is string text ? LobbyFilter.Quote(text) : entry.Value)}")
        .Append(request.SqlLobbyFilter)
        .Where(condition => !string.IsNullOrEmpty(condition)));
}
