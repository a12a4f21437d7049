namespace Torvane0.Online;

/// <summary>The test that every master-only rule rests on.</summary>
public static class PhotonNetworkCommonExtension
{
    /// <summary>True for the room's master and offline; false while disconnected, and in a room when forced to be a guest.</summary>
    public static bool IsMasterClient => Multiplayer.Client.IsMasterClient && !(DebugService.Photon.IsForceGuest && Multiplayer.InRoom);
}
