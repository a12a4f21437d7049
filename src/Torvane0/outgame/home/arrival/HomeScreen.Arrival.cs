/*
 * Decides what a player sees on arriving at the home screen. ShowPopupsAsync tells of a match
 * error first and then takes one way: back to a friend room, into the tutorial, to the beginner
 * missions, or through the popup chain. ShowSyncPopChain runs the chain's steps one at a time, and
 * each step has to call its callback or the chain waits until the token is cancelled.
 * OpenOrContinue and ShowRewardStep keep that rule for steps whose popup cannot be opened.
 */
namespace Torvane0.Outgame;

partial class HomeScreen
{
    private const string BeginnerPopupKey = "HasShownBeginnerMissionPopIfNeeded";
    /// <summary>
    /// Level id 10 still gets the beginner popup, 11 does not.
    /// </summary>
    private const int FirstLevelPastBeginner = 11;

    /// <summary>Shows its popups, if it has any, and then calls back once, unless it leaves the screen.</summary>
    private delegate void ArrivalStep(Action onCloseCb);

    /// <summary>
    /// A popup that is already hiding does not count as open.
    /// </summary>
    private static bool IsPopupOpen => PM.I.GetComponentsInChildren<BasePopup>().Exists(popup => !popup.IsHiding);

    /// <summary>True when the one-second loop is to follow.</summary>
    private async Task<bool> ShowPopupsAsync(CancellationToken cancellationToken)
    {
        await ShowIngameResultErrorPopIfNeeded(cancellationToken);
        if (!string.IsNullOrEmpty(IngameService.RegameRoomId))
        {
            await ResumeFriendRoomAsync(cancellationToken);
            return true;
        }

        if (MasterDatas.GetBoolParam("can_show_tutorial_popup_on_first_home", true)
            && !MainTutorialPhase.CompletedMainTutorial.HasCompleted())
        {
            await ShowFirstTutorialPopup(cancellationToken);
            return false;
        }

        if (await ShowBeginnerMissionPopIfNeeded(cancellationToken))
            return false;
        // When the game was initialized on another screen, the chain is skipped but the loop still
        // follows.
        if (OutgameScreenManager.InitializedScreenType == OutgameScreenType.Home)
            await ShowSyncPopChain(cancellationToken);
        return true;
    }

    private async Task ShowSyncPopChain(CancellationToken cancellationToken)
    {
        // Before the main tutorial is completed the list starts empty, so the consecutive wins
        // reward is the one step that can be added.
        List<ArrivalStep> steps = MainTutorialPhase.CompletedMainTutorial.HasCompleted() ? ArrivalSteps() : [];
        AddConsecutiveWinsRewardPopIfNeeded(steps);
        // Counts free checks in a row, and a busy one sets it back to 0. Free, busy, free, free
        // gives 1, 0, 1, 2, and the step starts at 2. The count is kept between steps, so a step
        // with nothing to show does not cost the next one a fresh pair of frames.
        var freeFrames = 0;
        foreach (var step in steps)
        {
            // A menu may have reopened on arrival, or the player may have been quick. On the way to a lobby, single frames are free.
            await Wait.Until(
                () => (freeFrames = IsFree && AdService.StateReadyToShowInterstitial == 0 ? freeFrames + 1 : 0) > 1, cancellationToken);
            // Set before the step runs, because a step with nothing to show calls back at once.
            // Each round has its own variable, so a late call from an earlier step cannot release
            // a later one.
            var isWait = true;
            step(() => isWait = false);
            await Wait.While(() => isWait, cancellationToken);
        }
    }

    /// <summary>
    /// The order here is the order on screen. The list is built once, with one step for each
    /// federation reward row, but a step tests its conditions when its turn comes, so it sees what
    /// earlier steps have paid or marked. Each stage tutorial stands before the challenge popup of
    /// its stage.
    /// </summary>
    private List<ArrivalStep> ArrivalSteps() =>
    [
        ShowAttPopupIfNeeded,
        ShowAttPopupForResume,
        ShowForceInfoDetail,
        ShowOwedSpinIfNeeded,
        ShowCompensationPopIfNeeded,
        ShowCompensationFirstZurezovJobRewardIfNeeded,
        ShowReceivingRewardsOnPastRacePopIfNeeded,
        ShowReceivingRewardsOnPastGPRacePopIfNeeded,
        ShowInstallCampaignPopNotiIfNeeded,
        ShowInstallCampaignPopResultIfNeeded,
        ShowAppFederationCampaignPopNotiIfNeeded,
        .. MasterDatas.List<AppFederationRewardEntity>()
            .Select(reward => new ArrivalStep(next => ShowAppFederationRewardIfNeeded(next, reward))),
        ShowNewsPopupIfNeededWithConsiderInterval,
        ShowGachaAppealPopIfNeeded,
        TutorialTypeExtension.ShowExStageTutorialIfNeeded,
        ShowExStageChallengePopIfNeeded,
        TutorialTypeExtension.ShowWeekdayTutorialIfNeeded,
        ShowWeekdayChallengePopIfNeeded,
        ShowReviewPopupIfNeeded,
        ShowSpecialChancePopupIfNeeded,
        ShowCompensationSecondZurezovProgressRewardIfNeeded,
        ShowChallengeCompensationIfNeeded,
        ShowDebugSaveWarningIfNeeded,
        ShowWPBonusPopIfNeeded,
    ];

    private async Task ResumeFriendRoomAsync(CancellationToken cancellationToken)
    {
        // The old connection has to be gone before a room can be made again. The loading display
        // covers this wait and the extra second after it.
        await CommonLoading.I.WhileAsync(async () =>
        {
            await Wait.While(() => Multiplayer.IsConnected, cancellationToken);
            await Wait.Seconds(1, cancellationToken);
        });

        PhotonManager.I.ClearAllPhotonCBs();
        // Replaces the Vs100 mode that OnMasterReady has set.
        IngameService.SetGameMode(IngameService.RegameGameMode);
        var roomName = FriendMatchService.ConvertPrefixedId(IngameService.RegameRoomId);
        FriendMatchService.CreateRoom(roomName, () => Finish(true), () => Finish(false), () =>
        {
            // Cleared before ShowPopupsAsync is called again, or that call would come back to this
            // branch. Its answer is dropped because the first call has already returned true to
            // its caller.
            IngameService.RegameRoomId = "";
            GiveUp();
            ShowPopupsAsync(cancellationToken).Forget();
        });

        void GiveUp() => TakeHandlersBackAsync().Forget();

        void Finish(bool hasJoined)
        {
            // Cleared whether joining worked or not, so the next arrival does not try the same
            // room again.
            IngameService.RegameRoomId = "";
            PopupBaseFriendMatch.ShowInterstitial(hasJoined, Multiplayer.IsMasterClient, GiveUp).Forget();
        }
    }

    /// <summary>
    /// The popups here take no token, so it is checked after each one. Without that, a player who
    /// has left the screen would still be sent into matching by the last line.
    /// </summary>
    private static async Task ShowFirstTutorialPopup(CancellationToken cancellationToken)
    {
        await Wait.Seconds(1.5, cancellationToken);
        await Vs100Type.Normal.ToTutorialType().ShowIfNeeded();
        cancellationToken.ThrowIfCancellationRequested();
        await PopupCommon.ShowAsync("マッチングに進みます", "まずは、100人サバイバルモードをプレイしてみよう！", GlobalWord.OK);
        cancellationToken.ThrowIfCancellationRequested();
        await OutgameMatchingService.GetCurrentVs100Type().ToTutorialType().ShowIfNeeded();
        cancellationToken.ThrowIfCancellationRequested();
        OutgameMatchingService.JoinMatchingRoomIfEnable(VorgelGameMode.Vs100).Forget();
    }

    private async Task<bool> ShowBeginnerMissionPopIfNeeded(CancellationToken cancellationToken)
    {
        if (Preferences.GetInt(BeginnerPopupKey) >= 1 || BeginnerMissionService.GetEnable() is null)
            return false;
        // Written before the level is tested, so a player past the beginner levels is marked too
        // and not tested again. While no mission is enabled the key stays unset, and a later visit
        // can still show the popup.
        Preferences.SetInt(BeginnerPopupKey, 1);
        Preferences.Save();
        if (MasterDatas.GetLevelUpEntity().id >= FirstLevelPastBeginner)
            return false;

        await PopupImageInformation.ShowAsync(
            Node,
            MasterDatas.GetWord("title_ShowBeginnerMissionPopIfNeeded", "Torvaneへようこそ")!,
            "Textures/Information/InfoPopup0335",
            MasterDatas.GetWord("ok_ShowBeginnerMissionPopIfNeeded", "挑戦する")!,
            cancellationToken);
        await PopupBeginnerMission.ShowAsync(cancellationToken);
        return true;
    }

    /// <summary>Opens a popup of the chain, which goes on without it when it cannot be made.</summary>
    private static T? OpenOrContinue<T>(Action onCloseCb) where T : BasePopup
    {
        // On null the callback has already run. The caller should just leave, since a second call
        // would break the rule of calling back once.
        var popup = BasePopup.Open<T>();
        if (popup is null)
            onCloseCb();
        return popup;
    }

    /// <summary>
    /// Shows a reward that the caller has already paid, so a popup that cannot be opened costs the
    /// player nothing. A null title leaves the popup's own title in place.
    /// </summary>
    private static PopupCoin? ShowRewardStep(RewardType type, int value, string? title, Action onCloseCb)
    {
        var popup = OpenOrContinue<PopupCoin>(onCloseCb);
        popup?.Init(type, value);
        popup?.OkEvent += onCloseCb;
        if (title is not null)
            popup?.Title.Text = title;
        return popup;
    }
}
