namespace Torvane0.Core;

/// <summary>The events of <see cref="GlobalEventDispatcher"/>. Each summary gives the argument list; without one it is empty.</summary>
public enum DispatchEventType
{
    /// <summary>[character]</summary>
    JoinPlayer = 0,

    /// <summary>[treasure sender]</summary>
    GetDeadItem = 1,

    /// <summary>[message]</summary>
    ShowIngameNotification = 2,

    PlayHorror = 3,

    /// <summary>[character]</summary>
    AddInfectionTimer = 4,

    /// <summary>[box, completion callback]</summary>
    AddEffectAppearVirusBox = 5,

    /// <summary>[character, completion callback]</summary>
    AddEffectExplosion = 6,

    /// <summary>[character]</summary>
    AddGimmickGauge = 7,

    /// <summary>[switch id]</summary>
    ChangeSwitchBelt = 8,

    RefreshCharaName = 9,
    OnChangeMapCameraParameters = 10,

    /// <summary>[title, text]</summary>
    ShowDebugPop = 11,

    ShowPopupDownloadFailed = 12,
    ShowPopupRefreshMasterData = 13,

    /// <summary>[analytics log types, success callback, failure callback]</summary>
    ShowRewardVideoAd = 14,

    RefreshIngameHeaderUI = 15,

    /// <summary>[reward type, value, applied callback?, close callback?]</summary>
    ApplyRewardsAndShowResultIfEnable = 16,

    /// <summary>[quest-list cell type?]</summary>
    ReloadIngameAttackParty = 17,

    /// <summary>[screen type, parameter?]</summary>
    TransitionTo = 18,

    ReloadCurrentAttackBlueDTOList = 19,
    ReloadPlayerAttackDatas = 20,

    /// <summary>[title, text, OK callback?, cancel callback?, OK label?, cancel label?]</summary>
    ShowMessagePopup = 21,

    ReloadAttackSpawner = 22,
    PublishLotteryTicket = 24,

    /// <summary>[end time as 64-bit seconds of the game clock]</summary>
    ApplyAttackAdSkip = 25,

    /// <summary>[reward type, value, applied callback?, close callback?]</summary>
    ApplyAndShowResultIfEnableWithoutConfirmPopup = 26,

    /// <summary>[switch id]</summary>
    ChangeSwitchLaser = 27,
}
