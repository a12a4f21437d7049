/*
 * Ties global dispatcher events to popups, rewards, screen changes and the lottery.
 * InitDispatchEvents runs once at the end of launch, when the asynchronous start-up has already
 * begun. Each raiser passes a bare object array, so the position of an argument is its whole
 * contract with the handler: reordering one breaks callers without a compile error. Work that is
 * asynchronous is started and forgotten, so a raiser gets no result from it.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Core;

public static partial class GameInitializer
{
    /// <summary>Registers the handlers that belong to no scene.</summary>
    public static void InitDispatchEvents()
    {
        GlobalEventDispatcher.Register(DispatchEventType.ShowPopupRefreshMasterData, _ => PopupCommon.ShowPopupRefreshMasterData());
        GlobalEventDispatcher.Register(DispatchEventType.ShowDebugPop, args => Log.Error($"{args[0]}: {args[1]}"));
        GlobalEventDispatcher.Register(DispatchEventType.ShowMessagePopup, ShowMessagePopup);
        GlobalEventDispatcher.Register(DispatchEventType.ShowPopupDownloadFailed, ShowPopupDownloadFailed);
        GlobalEventDispatcher.Register(DispatchEventType.ShowRewardVideoAd, ShowRewardVideoAd);
        GlobalEventDispatcher.Register(DispatchEventType.ApplyRewardsAndShowResultIfEnable, ApplyReward);
        GlobalEventDispatcher.Register(DispatchEventType.ApplyAndShowResultIfEnableWithoutConfirmPopup, ApplyRewardWithoutConfirm);
        GlobalEventDispatcher.Register(DispatchEventType.TransitionTo, TransitionTo);
        GlobalEventDispatcher.Register(DispatchEventType.ReloadCurrentAttackBlueDTOList, ReloadAttackBlues);
        GlobalEventDispatcher.Register(DispatchEventType.PublishLotteryTicket, PublishLotteryTicket);
    }

    /// <summary>
    /// Arguments by position: title, text, OK action, cancel action, OK label, cancel label. The
    /// labels fall back to defaults when they are null.
    /// </summary>
    private static void ShowMessagePopup(object?[] args)
    {
        var title = $"{args.Safe(0)}";
        var text = $"{args.Safe(1)}";
        var okLabel = $"{args.Safe(4) ?? "OK"}";
        var cancelLabel = $"{args.Safe(5) ?? "キャンセル"}";
        // Without an OK action the popup gets one label and no callback, and arguments 3 and 5 are
        // ignored.
        if (args.Safe(2) is not Action onOk)
        {
            PopupCommon.Show(title, text, okLabel, null);
            return;
        }

        var onCancel = (Action?)args.Safe(3);
        // The cancel label counts only together with a cancel action; without one an empty label
        // is passed.
        PopupCommon.Show(title, text, onCancel is null ? "" : cancelLabel, okLabel, onOk, onCancel);
    }

    // Never inside the raising call, which may be on a worker or about to close the popups.
    private static void ShowPopupDownloadFailed(object?[] args) => MainThread.Post(() => PopupCommon.ShowPopupDownloadFailed());

    // The draw that asks for the video waits on it, so closing it early must count as a failure.
    private static void ShowRewardVideoAd(object?[] args) =>
        DummyInterstitialAd.ShowRewardVideoAd((AnaLogType[]?)args[0], (Action?)args[1], (Action?)args[2], onAbandoned: (Action?)args[2]);

    private static void ApplyReward(object?[] args) => ApplyReward(args, isSkipConfirmPopup: false);

    private static void ApplyRewardWithoutConfirm(object?[] args) => ApplyReward(args, isSkipConfirmPopup: true);

    /// <summary>
    /// The type and its parameter are required; the three callbacks at 2, 3 and 4 may be null.
    /// </summary>
    private static void ApplyReward(object?[] args, bool isSkipConfirmPopup) => RewardApplyService
        .ApplyAndShowResultIfEnableWithParams(new((RewardType)args[0]!, args[1]!)
        {
            IsSkipConfirmPopup = isSkipConfirmPopup,
            OnAppliedReward = (Action?)args.Safe(2),
            OnClosePopup = (Action?)args.Safe(3),
            Settle = (Action?)args.Safe(4),
        })
        .Forget();

    /// <summary>
    /// The optional second argument must be a boxed int. With 3 the screen receives [3], and with
    /// null it receives [0].
    /// </summary>
    private static void TransitionTo(object?[] args) => ((OutgameScreenType)args[0]!).TransitionWithParams([(int)(args.Safe(1) ?? 0)]);

    private static void ReloadAttackBlues(object?[] args) => AttackPartyService.I.ReloadCurrentAttackBlueDtoList();

    /// <summary>
    /// The using directive above makes this the adapter whose starter really issues a ticket.
    /// </summary>
    private static void PublishLotteryTicket(object?[] args) =>
        LotterySampleAdapter.I.LotterySampleSceneStarter.PublishLotteryTicketAsync().Forget();
}
