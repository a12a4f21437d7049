namespace Torvane0.Online;

/// <summary>The send rate that a room's master has chosen.</summary>
public static class PhotonRoomSendRateExtension
{
    /// <summary>A room can raise the rate above the master parameter, never lower it.</summary>
    public static int GetPhotonSendRate(this Room? room) =>
        Math.Max(room.GetProperty<int>(PhotonDataKey.PhotonSendRate), PhotonService.NormalSendRate);
}
