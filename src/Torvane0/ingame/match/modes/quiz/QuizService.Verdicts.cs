/*
 * Judges a tapped answer or a clock that ran out, and plays the popups that follow. A tap stores
 * its verdict in the shared Data and leads to the next question, the win or the loss; a time-up
 * leads to the loss. Each path waits for its popups in ShowAsync before it goes on.
 */
namespace Torvane0.Database.Service;

partial class QuizService
{
    // A retry loads the scene again, and with it a new service.
    private bool _hasTimedUp;

    public void QuizAnswerCellOnTapped(QuizViewData data, QuizAnswerCellData cellData)
    {
        // The verdict is stored before a popup opens, so a second tap during the popups is dropped
        // here. A time-up leaves Data as it is and needs its own flag.
        if (_hasTimedUp || Data.Value.AnimState != QuizAnimState.NoAnim)
            return;

        Data.Value = Data.Value with { AnimState = cellData.IsCorrect ? QuizAnimState.Success : QuizAnimState.Failed };
        if (!cellData.IsCorrect)
        {
            LoseAsync<PopupQuizIncorrect>("不正解").Forget();
            return;
        }

        PlayerDatas.AddChallengeProgress(TaskChallenge.QuizCorrectAnswer, 1);
        (Data.Value.CurrentIndex + 1 < Data.Value.Goal ? GoNextAsync() : WinAsync()).Forget();
    }

    public void QuizViewTimeUp()
    {
        _hasTimedUp = true;
        GAM.I?.PlaySeAsync("se_quiz_timeup").Forget();
        LoseAsync<PopupQuizTimeUp>("タイムアップ").Forget();
    }

    private async Task GoNextAsync()
    {
        var next = Data.Value.CurrentIndex + 1;
        var popup = BasePopup.Open<PopupQuizCorrect>();
        popup?.Data.Value = new(next, Data.Value.Goal);
        await Wait.NextFrame(Lifetime);
        Delegate?.QuizServiceGoNext();
        await ShowAsync(popup);
        // The index moves on only when the popup hides. Until then the state stays Success, which
        // refuses taps and stops the view's clock.
        popup?.Hide(() => Data.Value = Data.Value with { CurrentIndex = next, AnimState = QuizAnimState.NoAnim });
    }

    private async Task WinAsync()
    {
        await ShowAsync(BasePopup.Open<PopupQuizClear>());
        Delegate?.QuizServiceWin();
        Data.Value = Data.Value with { CanShow = false };
        SaveLastChallengedAt();
    }

    private async Task LoseAsync<TVerdict>(string title) where TVerdict : BasePopup
    {
        // First, or a player who left before the popups had settled would keep the day's free try.
        SaveLastChallengedAt();
        await ShowAsync(BasePopup.Open<TVerdict>());
        if (BasePopup.Open<PopupQuizGameOver>() is { } popup)
        {
            var run = Data.Value;
            popup.Data.Value = new(title, run.CurrentIndex, run.Goal, run.CurrentRetryCount, run.MaxRetryCount);
            popup.Delegate = this;
            popup.OnHide = () => Delegate?.QuizServiceLose();
            await ShowAsync(popup);
        }
    }

    private async Task ShowAsync(BasePopup? popup)
    {
        await (popup?.ShowAsync() ?? Task.CompletedTask);
        // Throws if the component's Lifetime ended while the popup was up, so the callers'
        // remaining steps do not run for a scene that is gone.
        Lifetime.ThrowIfCancellationRequested();
    }
}
