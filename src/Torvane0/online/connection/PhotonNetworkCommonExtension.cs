namespace Torvane0.Online;

/// <summary>The test that every master-only rule rests on.</summary>
public static class PhotonNetworkCommonExtension
{
    /// <summary>True for the room's master and offline; false while disconnected, and in a room under the force-guest debug switch.</summary>
    public static bool IsMasterClient => Multiplayer.Client.IsMasterClient && !(DebugService.Photon.IsForceGuest && Multiplayer.InRoom);
}
