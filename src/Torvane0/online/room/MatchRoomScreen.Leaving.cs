namespace Torvane0.Online;

partial class MatchRoomScreen
{
    private void AskToLeave()
    {
        if (IsReady)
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
        if (IsReady || _isHandingOver || _isLeaving)
            return;
        PhotonManager.I.ClearAllPhotonCBs();
        DisconnectAndGoBackAsync().Forget();
    }

    private Task BackToHome(ErrorTypeMatching typeError)
    {
        typeError.SendAnalyticsEvent();
        PopupCommon.ShowAlertPop(GlobalWord.ServerErrorTitleDefault, $"{GlobalWord.FailNetworkConnectWord} -{typeError.ErrorCode()}");
        return DisconnectAndGoBackAsync();
    }

    private async Task DisconnectAndGoBackAsync()
    {
        _isLeaving = true;
        await PhotonNetworkExtension.DisconnectAsync();
        if (OutgameScreenManager.Instance?.BackIfEnable() != true)
            OutgameScreenType.Home.Transition();
    }
}
