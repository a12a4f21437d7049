/*
 * Shows the title card of one grade and returns the player's choice as a FinishReason. ShowGrade
 * fills the nodes, starts the entrance, waits for one of three buttons and then hides the panel.
 * The draw itself is not staged here; the reason tells the caller what was chosen.
 */
using Fenmoor.Shared.Extension;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>The title card of a grade, where the player chooses how to see its draw.</summary>
public sealed partial class GradeShowView : Component
{
    /// <summary>
    /// Complete means that the player pressed start, not that a draw has finished.
    /// </summary>
    public enum FinishReason { Complete, SkipStaging, SkipAll }

    public async Task<FinishReason> ShowGrade(LotteryGradeDTO grade, CancellationToken cancellationToken)
    {
        if (!Enum.IsDefined(grade.WinningGrade))
            throw new ArgumentOutOfRangeException(nameof(grade));
        _eventLogo.Sprite = LocatorHelper.ResourceProvider.LoadLotteryEventLogo(grade.LotteryEvent.LotteryEventId);
        _medal.Sprite = LocatorHelper.ResourceProvider.LoadLotteryGrade(grade.WinningGrade);
        _gradeName.Text = $"{grade.GradeName}の発表";
        _buttonText.Text = $"すぐに{grade.GradeName}の結果を見る";
        // Started but not awaited, so the code goes straight on to wait for a button.
        _gradeShowPanelAnimation.Play(StateOf(grade.WinningGrade), 0);

        var reason = await LotterySound.ChooseAsync(
            cancellationToken,
            (_startAnnouncementStagingButton, FinishReason.Complete),
            (_skipCurrentAnnouncementButton, FinishReason.SkipStaging),
            (_skipAllAnnouncementButton, FinishReason.SkipAll));
        // Only the start button plays the hide clip through PlayAsTask; both skips use
        // PlayEndFrame. Either way the hide is awaited before the reason is returned.
        await (reason == FinishReason.Complete
            ? _gradeShowPanelAnimation.PlayAsTask(LotteryLook.Hide, cancellationToken)
            : _gradeShowPanelAnimation.PlayEndFrame(LotteryLook.Hide, cancellationToken));
        return reason;
    }

    /// <summary>
    /// The name uses the grade's number, so a value of 3 gives ShowGrade3.
    /// </summary>
    private static string StateOf(LotteryWinningGrade grade) => $"ShowGrade{(int)grade}";
}
