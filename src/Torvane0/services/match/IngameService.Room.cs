namespace Torvane0.Database.Service;

partial class IngameService
{
    // TODO(online): PhotonNetworkCommonExtension.IsMasterClient
    private static bool IsMasterClient => true;

    // TODO(online): PhotonNetworkExtension.IsMasterClientHasVirus()
    private static bool IsMasterClientHasVirus => false;

    // TODO(online): PhotonNetwork.CurrentRoom?.GetMapId()
    private static int? RoomMapId => null;

    // TODO(online): GetGameStartTime and SetGameStartTime of PhotonNetwork.CurrentRoom; null without a room
    private static double? RoomStartTime { get; set; }
}
