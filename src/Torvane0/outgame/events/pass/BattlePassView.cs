/*
 * Shows the reward ladder of the current pass and keeps it up to date. On start it waits for the
 * master data, draws the list and scrolls to a waiting reward. From then on the cells drive it: a
 * received reward calls RefreshUI, and an ended term calls the alert, which leaves for home or
 * redraws.
 */
namespace Torvane0.Outgame;

/// <summary>The term and the ladder of the current kind of pass.</summary>
public sealed partial class BattlePassView : Component
{
    private const string LoopTitle = "繰り返し報酬獲得";

    /// <summary>
    /// Asked of the service on each use, so a redraw follows a change of pass.
    /// </summary>
    private static BattlePassType Pass => BattlePassService.CurrentType;

    public async Task CheckUpdateAsync(CancellationToken cancellationToken)
    {
        await CommonLoading.I.WhileAsync(() => MasterDatas.CheckUpdateAsync(cancellationToken));
        await Wait.Until(() => MasterDatas.IsInited, cancellationToken);
        // Stops here if the view's lifetime ended during the waits, before the steps below touch
        // points or labels.
        cancellationToken.ThrowIfCancellationRequested();
        WolfService.RestoreWolfPointsIfNeeded();
        RefreshUI();
        // Must follow RefreshUI, which fills the list that is scrolled.
        ScrollPosSet();
    }

    public void RefreshUI()
    {
        // Popups and cells hold this method as a callback and may call it after the view is gone.
        if (!this.IsAlive)
            return;
        _termText.Text = Pass.TermText();
        var termId = Pass.GetCurrentPassData().id;
        var current = Pass.GetCurrentPassDataDetail();
        // Ordinary steps all stay. A repeating step stays only if it is the current one or has a
        // reward to receive on either track, so finished repeats don't pile up.
        var steps = Pass.GetCurrentPassDataDetails()
            .FindAll(step => !step.IsLoop || step.id == current.id || CanReceive(PassType.Free, step) || CanReceive(PassType.Pay, step));
        // Kept before the list is filled and put back after, so receiving a reward doesn't move
        // the ladder under the player's finger.
        var offset = _scrollContent.Offset;
        _scrollContent.Show<BattlePassChallengeContent, PassDataDetailEntity>(steps, BattlePassChallengeContent.Height, (cell, step) =>
        {
            cell.Init(step, termId);
            (cell.OnReceived, cell.OnTermEnded) = (RefreshUI, ShowAlertAndLeaveOrRefresh);
        });
        _scrollContent.JumpTo(offset);
    }

    /// <summary>Goes to the first step with a reward waiting.</summary>
    public void ScrollPosSet() => _scrollContent.JumpToDataIndex(Pass.GetCurrentPassDataDetails()
        .FindIndex(step => BattlePassService.IsEnableToReceiveReward(Pass.HasPremiumPass(), step, Pass.GetPlayerDetailData(step.id))));

    public void ShowAlertAndLeaveOrRefresh(bool isNoNextTerm) => PopupCommon.Show(
        "期間終了",
        $"{Pass.Title()}の期間が終了しました\n" + (isNoNextTerm ? "ホームに戻ります。" : "更新します。"),
        GlobalWord.Close,
        isNoNextTerm ? () => OutgameScreenType.Home.Transition() : RefreshUI);

    /// <summary>Pays at once the premium rewards of every repeating step that was cleared before the premium pass was held.</summary>
    public void ApplyMissedPremiumLoopRewards()
    {
        // Gathered into a list before paying, since receiving a step changes the state that this
        // filter reads.
        var missed = Pass.GetCurrentPassDataDetails().FindAll(step => step.IsLoop && CanReceive(PassType.Pay, step));
        if (missed.Count == 0)
            return;

        // Receives the steps and names their premium rewards in one payment; what it returns feeds
        // the reward popup opened after OK.
        var got = RewardService.Pay(
            () => missed.ForEach(step => Pass.ReceivePassReward(step, isPayType: true)), missed.Select(step => step.RewardOf(PassType.Pay)));
        RefreshUI();
        PopupCommon.Show(LoopTitle, "未受け取りのプレミアムウルフパス報酬を獲得しました", GlobalWord.OK, () =>
            PopupMultiReward.ShowAsync(LoopTitle, got, Lifetime).Forget());
    }

    protected override void OnStart() => CheckUpdateAsync(Lifetime).Forget();

    private static bool CanReceive(PassType track, PassDataDetailEntity step) =>
        BattlePassService.GetBattlePassRewardState(track, step) == BattlePassRewardState.CanReceive;
}
