/*
 * Chains the network callbacks into a search for a room: reaching the master server leads to the
 * lobby, and the lobby to a random join. A failed join is tried again after a pause until the
 * retries are used up, then a room is made. Survival in its Infection variant skips the search and
 * makes a room at once.
 */
namespace Torvane0.UI;

/// <summary>A screen from which a random match starts: it joins the lobby, then a room, and makes one when none takes it.</summary>
public abstract class OutgamePUNBaseScreen : OutgameBaseScreen
{
    private const int JoinRetries = 2;

    private int _joinRoomFailedCount;

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () => _joinRoomFailedCount = 0);

    protected override void OnConnectedToMasterCB() => PhotonManager.I.JoinLobbyAfterConnectMasterIfNeeded().Forget();

    protected override void OnJoinedLobbyCB()
    {
        if (VorgelGameMode.Vs100.IsNow() && OutgameMatchingService.GetCurrentVs100Type() == Vs100Type.Infection)
            PhotonNetworkExtension.CreateRoomIfNeeded();
        else
            JoinRandomRoom();
    }

    protected override void OnJoinRandomFailedCB(short code, string message)
    {
        // Failures one and two wait and try again; the third makes a room. AddTo ties the waiting
        // retry to this screen, so it ends with it.
        if (++_joinRoomFailedCount > JoinRetries)
            PhotonNetworkExtension.CreateRoomIfNeeded(PhotonNetworkExtension.GenerateFilter(null));
        else
            Observable.Timer(TimeSpan.FromSeconds(MasterDatas.GetParam("join_retry_interval", 3)))
                .Subscribe(_ => JoinRandomRoom()).AddTo(this);
    }

    protected override void OnDisconnectedCB(DisconnectCause cause) => CommonLoading.I.HideAsync().Forget();

    protected override void OnAnyErrorCB(ErrorInfo errorInfo) => CommonLoading.I.HideAsync().Forget();

    private static void JoinRandomRoom() => PhotonNetworkExtension.JoinRandomRoom("").Forget();
}
