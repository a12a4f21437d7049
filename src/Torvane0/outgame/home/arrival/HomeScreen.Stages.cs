/*
 * Offers the player a further stage: the next race after a race, or an extra stage that has become
 * ready. The race popup opens outside the chain, while the two challenge steps share Offer for
 * their buttons. Accepting leads through ShowLoadingAndGotoIngameAsync into the offline game, and
 * the chain goes on just when that fails or the player declines.
 */
namespace Torvane0.Outgame;

partial class HomeScreen
{
    /// <summary>A player who comes home from a race is offered the next one.</summary>
    private void ShowRaceSelectPopupIfNeeded()
    {
        // A race mode whose event is not running now falls through to null.
        BasePopup? popup = IngameService.CurrentGameMode switch
        {
            VorgelGameMode.Race when SpecialEventService.IsNow(SpecialEventType.Race) => HomeEventBanners.OpenRaceSelect(),
            VorgelGameMode.RaceGP or VorgelGameMode.RaceGPYosen
                when SpecialEventService.GetNowEventList(SpecialEventType.RaceGP).Count > 0 => HomeEventBanners.OpenGPRaceSelect(),
            _ => null,
        };
        // Checks each frame and hides the popup once the screen is gone or inactive. The watch is
        // tied to the popup, so it ends with it.
        if (popup is not null)
            Observable.EveryUpdate().Where(_ => !this.IsAlive || !IsActiveAndEnabled).Take(1).Subscribe(_ => popup.Hide()).AddTo(popup);
    }

    private void ShowExStageChallengePopIfNeeded(Action onCloseCb)
    {
        // The popup is opened last in the test, so none appears when another stage type is ready.
        if (IngameService.CurExStageTypeReady is not (ExStageType.Normal or ExStageType.Quellin)
            || BasePopup.Open<PopupExStageChallenge>() is not { } popup)
        {
            onCloseCb();
            return;
        }

        AnaLogType.ex_stage_appear_challenge_pop.LogEvent();
        popup.Init(IngameService.CurExStageTypeReady);
        Offer(popup, DebugService.ExStage.CanSkip ? OfflineMapType.ExEx : OfflineMapType.ExNormal, onCloseCb);
    }

    private void ShowWeekdayChallengePopIfNeeded(Action onCloseCb)
    {
        if (IngameService.CurExStageTypeReady != ExStageType.Weekday || BasePopup.Open<PopupDailyExstage>() is not { } popup)
        {
            onCloseCb();
            return;
        }

        popup.Description.Text = MasterDatas.GetWord("desc_challenge_gold_map")!;
        Offer(popup, OfflineMapType.Weekday, onCloseCb);
    }

    /// <summary>Accepting starts the stage, and declining is final.</summary>
    private void Offer(BasePopup popup, OfflineMapType stage, Action onCloseCb)
    {
        // The callback is passed on for the failure case. On success the scene changes and the
        // chain is not resumed.
        popup.OkEvent += () => ShowLoadingAndGotoIngameAsync(stage, onCloseCb, Lifetime).Forget();
        popup.NoEvent += () =>
        {
            // With None, neither challenge step matches until a stage is made ready again.
            IngameService.CurExStageTypeReady = ExStageType.None;
            onCloseCb();
        };
    }

    private static async Task ShowLoadingAndGotoIngameAsync(OfflineMapType stage, Action onFailed, CancellationToken cancellationToken)
    {
        var result = await OutgameMatchingService.ShowLoadingPopupAndCheckMasterUpdateAsync(cancellationToken);
        if (!result.IsSuccess())
        {
            PopupCommon.ShowServerErrorWithCode(result);
            // Waits for the error popup to go, so the next step does not open over it.
            await Wait.While(() => PM.I.Node.GetComponentInChildren<PopupCommon>() is not null, cancellationToken);
            onFailed();
            return;
        }

        // The last point at which leaving the screen stops the start. From here on shared game
        // state is changed.
        cancellationToken.ThrowIfCancellationRequested();
        PhotonManager.I.ClearAllPhotonCBs();
        IngameService.CurOfflineMapType = stage;
        TowerService.SelectedTower = null;
        // The weekday stage leaves the retry count as it is.
        if (stage != OfflineMapType.Weekday)
            TowerService.RetryCount = 0;
        Multiplayer.LocalPlayer.SetIsInfection(false);
        // Photon has to be disconnected before it can go offline, so this is awaited first.
        // OnStart switches offline mode off again on the next visit.
        await CommonLoading.I.WhileAsync(() => PhotonNetworkExtension.DisconnectAsync());
        PhotonNetworkExtension.SetOffline(true);
        IngameService.SetMapId(0);
        SceneType.Ingame.Load();
    }
}
