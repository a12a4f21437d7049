/*
 * Takes the player out of the room, after a confirmed tap on the back button or, through
 * BackToHome, on an error. Both ways end in DisconnectAndGoBackAsync, whose _isLeaving flag also
 * stops Tick.
 */
namespace Torvane0.Online;

partial class MatchRoomScreen
{
    private void AskToLeave()
    {
        if (HasStarted)
            return;
        _buttonBack.Interactable = false;
        PopupCommon.Show(
            MasterDatas.GetWord("matching_leave_title"),
            MasterDatas.GetWord("matching_leave_contents"),
            MasterDatas.GetWord("matching_leave_no"),
            MasterDatas.GetWord("matching_leave_yes"),
            onYesCb: Leave,
            onNoCb: () => _buttonBack.Interactable = !_isHandingOver);
    }

    private void Leave()
    {
        // Asked again, since the match may have started while the popup was open.
        if (HasStarted || _isLeaving)
            return;
        PhotonManager.I.ClearAllPhotonCBs();
        DisconnectAndGoBackAsync().Forget();
    }

    private Task BackToHome(ErrorTypeMatching typeError)
    {
        typeError.Tell();
        return DisconnectAndGoBackAsync();
    }

    private async Task DisconnectAndGoBackAsync()
    {
        // Set before disconnecting, so that OnDisconnectedCB does not report this disconnection as
        // an error.
        _isLeaving = true;
        await PhotonNetworkExtension.DisconnectAsync();
        if (OutgameScreenManager.Instance?.BackIfEnable() != true)
            OutgameScreenType.Home.Transition();
    }
}
