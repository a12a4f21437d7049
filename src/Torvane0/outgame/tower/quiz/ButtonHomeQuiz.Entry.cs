/*
 * Answers the quiz popups and brings the player from them into a floor. A tapped floor opens the
 * choice popup, whose free button leads to GotoIngameAsync and whose video button leads to
 * StartAfterVideoAsync. Both ask the server through CanStartAsync and meet in StartAsync, which
 * sets the shared tower state and loads the scene. Both keep a hold on MWUtil.Time until they end,
 * across every await.
 */
namespace Torvane0.Outgame;

// What the popups ask for, and the way from them into a floor.
partial class ButtonHomeQuiz : IPopupQuizFloorDelegate, IPopupQuizFloorChoiceDelegate
{
    public void PopupQuizFloorHelpButtonTapped(PopupQuizFloorData data) =>
        TutorialType.Quiz.ShowPopupAsync(isAlwaysShowButton: true, onClose: null, Lifetime).Forget();

    public void PopupQuizFloorChallengeButtonTapped(PopupQuizFloorData data) =>
        OutgameScreenType.Challenge.TransitionWithParams([data.Quiz.challenge_id]);

    public void PopupQuizFloorCellTapped(
        QuizTermEntity quizTerm, QuizFloorEntity quizFloor, TowerDetailEntity towerDetail, TowerCellStateType towerCellStateTypeCell)
    {
        // A floor without an enabled map ignores the tap, even when it is locked.
        if (TowerService.GetMapIfEnable(towerDetail.TowerId, towerDetail.Floor, isTowerEx: false) is not { } map)
            return;
        // A locked floor gets just a message. For others the last value passed to the popup is the
        // opposite of IsFree, so a floor already tried today offers the video and not the free
        // start.
        if (towerCellStateTypeCell == TowerCellStateType.Locked)
            Tell("未開放です");
        else if (BasePopup.Open<PopupQuizFloorChoice>() is { } popup)
            (popup.Data.Value, popup.Delegate) = (new(quizFloor, towerDetail, map, !IsFree(quizTerm, towerDetail.Floor)), this);
    }

    public void PopupQuizFloorChoiceVideoButtonTapped(PopupQuizFloorChoiceData data) => StartAfterVideoAsync(data).Forget();

    public void PopupQuizFloorChoiceFreeChallengeButtonTapped(PopupQuizFloorChoiceData data)
    {
        AnaLogType.Quiz_Start_Free.LogEvent();
        GotoIngameAsync(data.TowerDetail, data.Map, Lifetime).Forget();
    }

    public async Task GotoIngameAsync(TowerDetailEntity? towerDetail, MapEntity? map, CancellationToken cancellationToken)
    {
        // The using declaration keeps the hold until the method ends, also when it ends by an
        // exception or a cancellation.
        using var clockHold = MWUtil.Time.Hold();
        // The null checks come first, so a missing floor or map ends the call without asking the
        // server.
        if (towerDetail is not null && map is not null && await CanStartAsync(cancellationToken))
            await StartAsync(towerDetail, map);
    }

    private static void Tell(string message) => GlobalEventDispatcher.Invoke(DispatchEventType.ShowMessagePopup, "", message);

    /// <summary>Asks the server, and tells the player if it does not answer.</summary>
    private async Task<bool> CanStartAsync(CancellationToken cancellationToken)
    {
        var result = await OutgameMatchingService.ShowLoadingPopupAndCheckMasterUpdateAsync(cancellationToken);
        if (result.IsSuccess() && this.IsAlive)
            return true;
        PopupCommon.ShowServerErrorWithCode(result);
        return false;
    }

    private async Task StartAsync(TowerDetailEntity towerDetail, MapEntity map)
    {
        Multiplayer.LocalPlayer.SetIsInfection(false);
        // The connection is closed before SetOffline(true) below, as Photon does not switch to
        // offline mode while it is connected.
        await CommonLoading.I.WhileAsync(() => PhotonNetworkExtension.DisconnectAsync());
        // The button may have been destroyed during the wait. Leaving here keeps the selected
        // tower and the play state untouched.
        if (!this.IsAlive)
            return;

        // The tower is selected before the log and the set-up, and the scene is loaded last,
        // because it starts from the state that these lines leave behind.
        TowerService.SelectedTower = TowerService.GetTower(towerDetail.TowerId);
        towerDetail.LogStart();
        towerDetail.SetUpPlay(map);
        PhotonNetworkExtension.SetOffline(true);
        SceneType.Ingame.Load();
    }

    private async Task StartAfterVideoAsync(PopupQuizFloorChoiceData data)
    {
        using var clockHold = MWUtil.Time.Hold();
        try
        {
            // Before the video, so that a lost line does not cost one.
            if (data is not { TowerDetail: { } towerDetail, Map: { } map } || !await CanStartAsync(Lifetime))
                return;
            // The floor starts just when the video call returns true; false is reported and leaves
            // the player where they are.
            if (await AnaLogType.EVW_Quiz_Start.ShowRewardVideoAdAsync(Lifetime))
                await StartAsync(towerDetail, map);
            else
                VideoFailure.Report();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // Errors from the server check, the video and the start itself all end here. The
            // filter lets a cancellation through, so leaving the screen is not reported as a video
            // failure.
            VideoFailure.ReportMarked();
        }
    }
}
