/*
 * Runs the whole announcement as one awaited sequence: fade in, logo, grades, then the result
 * popup, and a fade out at the end. Setup stores the results and ties sounds to clip events, and
 * it must come before Show, since without it the dictionary is empty and no grade is announced.
 * For each grade the grade view plays first and its answer decides how the winner view presents
 * the draw. The flag _isSkip carries that answer to Fanfare, which mutes clip sounds after a skip.
 */
using Fenmoor.Shared.Extension;
using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>The announcement of an event's winners: its logo, every grade from the lowest up, and the player's own results.</summary>
[Template(SampleConst.Prefabs + "SampleWinnerAnnouncementPopup")]
public sealed partial class WinnerAnnouncementPopup : Component, IPopupOperate
{
    private readonly Subject<Unit> _onCloseStream = new();
    private IReadOnlyDictionary<LotteryWinningGrade, GradeResult> _winningLotteryDTOs = new Dictionary<LotteryWinningGrade, GradeResult>();
    private bool _isSkip;

    public Observable<Unit> OnClose => _onCloseStream;

    /// <summary>
    /// Call this once per popup: each call adds two more subscriptions that last as long as the
    /// component, so a second call would double the sounds.
    /// </summary>
    public void Setup(LotteryEventDTO lotteryEventDTO, IReadOnlyDictionary<LotteryWinningGrade, GradeResult> winningLotteryDTOs)
    {
        _winningLotteryDTOs = winningLotteryDTOs;
        _logoImage.Sprite = LocatorHelper.ResourceProvider.LoadLotteryEventLogo(lotteryEventDTO.LotteryEventId);
        _eventName.Text = lotteryEventDTO.EventDisplayName;
        _logoPanelAnimationEventHandler.OnShowTitle.Subscribe(_ => Fanfare(sounds => sounds.ShowLotteryTitleSEName)).AddTo(this);
        _gradeShowViewAnimationEventHandler.OnShowGrade
            .Subscribe(grade => Fanfare(sounds => sounds.GetShowWinningGradeSEName(grade))).AddTo(this);
    }

    /// <summary>The popup goes however this ends: it has no button to leave by.</summary>
    public async Task Show(CancellationToken cancellationToken)
    {
        // Either the caller's token or the end of this component stops the sequence.
        using var stop = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken, Lifetime);
        try
        {
            await _popupAnimation.PlayAsTask(LotteryLook.Show, stop.Token);
            await _logoPanelAnimation.PlayAsTask(LotteryLook.Show, stop.Token);
            await _logoPanelAnimation.PlayAsTask(LotteryLook.Hide, stop.Token);
            await AnnounceGradesAsync(stop.Token);
            // A skip of everything during a draw returns without playing the panel's Hide clip, so
            // the view is switched off here before the results open.
            _winnerAnnouncementView.SetActive(false);
            await LocatorHelper.ResourceProvider.InstantiateLotteryResultPopup(_winningLotteryDTOs).OnClose.WaitAsync(stop.Token);
        }
        finally
        {
            // Runs after success, cancellation and failure alike, so OnClose also reports a
            // sequence that was cut short. The exception goes on to the caller once the fade is
            // over.
            await Hide();
        }
    }

    /// <summary>
    /// Takes no token on purpose of order: the fade plays even when Show was cancelled, and OnClose
    /// fires after it.
    /// </summary>
    public async Task Hide()
    {
        await _popupAnimation.PlayAsTask(LotteryLook.Hide);
        _onCloseStream.OnNext(Unit.Default);
    }

    /// <summary>
    /// With no outside token, the component's own lifetime is what can cancel this run.
    /// </summary>
    public void DebugShow() => Show(CancellationToken.None).Forget();

    public void DebugHide() => Hide().Forget();

    private async Task AnnounceGradesAsync(CancellationToken token)
    {
        // Better grades have lower enum values, so descending order keeps the best for last: with
        // First and Sixth present, Sixth is announced first.
        foreach (var (_, (grade, prize, winners)) in _winningLotteryDTOs.OrderByDescending(entry => entry.Key))
        {
            // Cleared before the grade view plays, or a skip of the previous grade would mute this
            // one's fanfare.
            _isSkip = false;
            var choice = await _gradeShowView.ShowGrade(grade, token);
            // Complete leads to the full draw. SkipAll ends the loop, and any other answer skips
            // ahead to this grade's finished result.
            _isSkip = choice != GradeShowView.FinishReason.Complete;
            if (choice == GradeShowView.FinishReason.SkipAll)
                return;

            var result = await (_isSkip
                ? _winnerAnnouncementView.ShowAnnouncementImmediate(grade, prize, winners, token)
                : _winnerAnnouncementView.ShowAnnouncement(grade, prize, winners, token));
            if (result == WinnerAnnouncementView.FinishReason.SkipAll)
                return;
        }
    }

    private void Fanfare(Func<ILotteryResourceProvider, string> pick)
    {
        if (!_isSkip)
            LotterySound.Play(pick, bindOnScene: true);
    }
}
