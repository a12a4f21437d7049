/*
 * Supplies tags for the overload of UniTaskExtension.WaitUntil that takes this enum, which turns
 * the value into its name and hands that on as a string.
 */
namespace Torvane0.Core;

/// <summary>Names the places that wait. It has no effect on the wait.</summary>
public enum WaitUntilType
{
    /// <summary>
    /// The values are numbered implicitly from 0, so a member inserted or removed in the middle
    /// renumbers those after it, while one added at the end leaves the others as they are. The wait
    /// itself uses the name and not the number, so renaming a member changes the tag that is passed
    /// on.
    /// </summary>
    ShowPopup, OnMasterInited, PlaySE, Disconnect, BossChara, InitCanvas, ShowPopNewRecord, ShowPopUpdateWeekdayBestScore,
    ShowPopExTowerBossChallenge, ShowPopIfGotTeamBattleProgressReward, ShowPopIfPetExpBonus, ShowPopIfGotContinuousReward,
    ShowPopIfGotTreasureSkin, ShowPopIfGotNameReward, ShowPopNotiIfGotVirus, ShowPopIfGotInfectionRewardSkin,
    ShowPopIfGotTowerExBossRewardSkin, ShowPopIfGotAppFederationReward, ShowCountDown, InitDravikFiveMember, RefreshIcon,
    InitCharaName, RestoreDefaultSkins, CompleteCountDown, ShowLoadingPopupAndCheckMasterUpdate, GetDeviceAdId, InitBossHand,
    InitSwitchConsole, InitGamePadController, ShowLoadingPopup, InitMainTimers, OverrideSprite, ImageRefresher,
    AwakeMainController, ShowNotifyResetTermPopupIfNeeded, InputFieldUserName, OnEnableIfInitedDB, OnEnableIfInitedMaster,
    LoadingScreen, LoadingScreenInitedMaster, ShowRaceSelectPopupIfNeeded, PlayShowCharaSequence, GachaUnitResultAnimation,
    ShowMaintenancePop, IsMaintenanceNow, InitMyChara, JoinPlayer, GetStartGridAsync, InitSurvivors, ActivateOfflineModeIfNeeded,
    ConnectToPhoton, InitPlayerChara, NotifyOpeningTreasureBox, ChangeToBlue, PlayBlueEntryAct, PlayBlueEntryActDelay,
    DownloadParamData, WaitForInitedNPCs, ShowPreCautionIfEnable, InitMapIfEnable, JoinPlayerToMap, InitBlueAppears,
    DisconnectForPrepareRegame, FriendMatchJoinningToMaster, JoinLobbyAfterConnectMasterIfNeeded, JoinFriendRoom, StartDownload,
    PlayVideo,
}
