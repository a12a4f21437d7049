/*
 * Presents one grade from empty panel to the player's choice of going on or skipping the rest.
 * Both public methods go through AnnounceAsync and differ in the step they hand it: DrawAsync
 * spins the slot for each number, and RevealAsync goes straight to the end state. SetupAsync
 * refills the same nodes for each grade, so calls must not overlap. A skip during the show and a
 * press afterwards both come back as a FinishReason, while cancellation by the caller comes out as
 * an exception.
 */
using Fenmoor.Shared.Extension;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>The draw of one grade: its winning numbers on the slot machine, then the player's tickets that match.</summary>
public sealed partial class WinnerAnnouncementView : Component
{
    private readonly float _slotBetweenTime = 0.4f;

    public enum FinishReason { Complete, SkipAll }

    public Task<FinishReason> ShowAnnouncement(
        LotteryGradeDTO gradeDTO, LotteryPrizeDTO prizeDTO, IReadOnlyList<WinningLotteryDTO> winningLotteryDTOs, CancellationToken token) =>
        AnnounceAsync(new GradeResult(gradeDTO, prizeDTO, winningLotteryDTOs), DrawAsync, token);

    public Task<FinishReason> ShowAnnouncementImmediate(
        LotteryGradeDTO gradeDTO, LotteryPrizeDTO prizeDTO, IReadOnlyList<WinningLotteryDTO> winningLotteryDTOs, CancellationToken token) =>
        AnnounceAsync(new GradeResult(gradeDTO, prizeDTO, winningLotteryDTOs), RevealAsync, token);

    /// <summary>
    /// Setup comes before the skip button is listened to, so a press while the slot loads has no
    /// effect here.
    /// </summary>
    private async Task<FinishReason> AnnounceAsync(
        GradeResult result, Func<LotteryGradeDTO, CancellationToken, Task> show, CancellationToken token)
    {
        await SetupAsync(result);
        // Linked to the caller's token, so either a skip press or the caller stops the show. The
        // subscription ends with this block, which leaves the button free for ChooseAsync below to
        // handle without a second sound.
        using (var skip = CancellationTokenSource.CreateLinkedTokenSource(token))
        using (_skipAllAnnouncementButton.OnClick.AsObservable().Take(1).Subscribe(_ => Skip(skip)))
        {
            await show(result.Grade, skip.Token).SuppressCancellation();
            // Must come before the skip check: a cancelled caller also cancels the linked source,
            // and would otherwise be taken for a player's skip.
            token.ThrowIfCancellationRequested();
            // Returns with the panel still up, since the Hide clip below is passed over. The popup
            // switches the view off afterwards.
            if (skip.IsCancellationRequested)
                return FinishReason.SkipAll;
        }

        _nextAnnouncementButton.SetActive(true);
        var reason = await LotterySound.ChooseAsync(
            token, (_nextAnnouncementButton, FinishReason.Complete), (_skipAllAnnouncementButton, FinishReason.SkipAll));
        // Reached after either button, so the panel has gone before the next grade begins.
        await _winnerAnnouncementPanelAnimation.PlayAsTask(LotteryLook.Hide, token);
        return reason;
    }

    private static void Skip(CancellationTokenSource skip)
    {
        LotterySound.Play(sounds => sounds.ButtonSEName);
        skip.Cancel();
    }

    /// <summary>
    /// Clears what the last grade left behind and fills in the new one. The result view must be set
    /// up here, because both show steps later ask it for its clip name.
    /// </summary>
    private async Task SetupAsync(GradeResult result)
    {
        var (grade, prize, winners) = result;
        _grade.Sprite = LocatorHelper.ResourceProvider.LoadLotteryGrade(grade.WinningGrade);
        _lotteryEventLogo.Sprite = LocatorHelper.ResourceProvider.LoadLotteryEventLogo(grade.LotteryEvent.LotteryEventId);
        (_gradeName.Text, _conditionExplain.Text) = (grade.GradeName, grade.WinningCondition.DisplayExplain);
        _nextAnnouncementButton.SetActive(false);
        // Removes confetti of the previous grade, which may have been told to keep falling.
        _celebration.DestroyChildren();
        // The slot is prepared under the loading display, and the lists below wait for it.
        await CommonLoading.I.WhileAsync(() =>
            _slotView.SetupAsync(Node, grade.LotteryEvent.LotteryOptionSet, grade.WinningCondition));
        _winningLotteryConditionsListView.Setup(grade.WinningCondition);
        _winnerAnnouncementRewardView.Setup(prize);
        _winningLotteryResultView.Setup(grade, winners);
    }

    /// <summary>
    /// Handles the numbers in order on the one slot: spin, reveal the matching condition, pause for
    /// 0.4 s. The pause also follows the last number, so three numbers add 1.2 s before the outcome
    /// clip.
    /// </summary>
    private async Task DrawAsync(LotteryGradeDTO grade, CancellationToken skip)
    {
        await _winnerAnnouncementPanelAnimation.PlayAsTask(LotteryLook.Show, skip);
        foreach (var (set, number) in grade.WinningCondition.WinningNumberSet.WinningNumbers)
        {
            await _slotView.RotationSlot(set, number, skip);
            await _winningLotteryConditionsListView.ShowCondition(set, number, grade.LotteryEvent, grade.WinningCondition, skip);
            await Wait.Seconds(_slotBetweenTime, skip);
        }

        await _winnerAnnouncementPanelAnimation.PlayAsTask(_winningLotteryResultView.GetAnimationState(), skip);
    }

    /// <summary>
    /// Leaves the panel as a full draw would, without the spins and pauses.
    /// </summary>
    private async Task RevealAsync(LotteryGradeDTO grade, CancellationToken skip)
    {
        var pairs = grade.WinningCondition.WinningNumberSet.WinningNumbers;
        // The slot ends a draw on its last number, so that one is fixed here. With no numbers the
        // pattern fails and the slot is left alone.
        if (pairs is [.., var last])
            _slotView.FixedSlot(last.Set, last.Number);
        await _winnerAnnouncementPanelAnimation.PlayEndFrame(LotteryLook.Show, skip);
        await _winnerAnnouncementPanelAnimation.PlayEndFrame(_winningLotteryResultView.GetAnimationState(), skip);
        foreach (var (set, number) in pairs)
            await _winningLotteryConditionsListView.ShowConditionImmediate(set, number, grade.LotteryEvent, grade.WinningCondition, skip);
    }

    /// <summary>
    /// Called by the winning clips, not by the code of this half. The failed clip has no such
    /// event.
    /// </summary>
    private void Celebrate(bool keepsFalling)
    {
        LotterySound.Play(SampleConst.SE.Collect);
        Node.Create(new Confetti { KeepsFalling = keepsFalling }, _celebration);
    }
}
