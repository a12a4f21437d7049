/*
 * Keeps one banner under its node and replaces it only when the current mode is not among those it
 * serves.
 */
namespace Torvane0.Online;

/// <summary>Holds the banner of the current mode. An infected host sees none.</summary>
public sealed class MatchRoomBanners : BaseRefresher
{
    private MatchRoomBanner? _matchRoomBanner;

    public override void Refresh()
    {
        var mode = IngameService.CurrentGameMode;
        SetActive(mode.CanShowMatchBanner() && !(Multiplayer.IsMasterClient && PhotonNetworkExtension.IsMasterClientHasVirus()));
        // A hidden node keeps its banner, so it can show again without being rebuilt if the mode
        // still fits.
        if (!Node.Active || _matchRoomBanner?.Serves(mode) == true)
            return;
        _matchRoomBanner?.Node.Destroy();
        _matchRoomBanner = mode.GenerateMatchBanner(Node);
    }

    protected override Node Layout() => Column();
}
