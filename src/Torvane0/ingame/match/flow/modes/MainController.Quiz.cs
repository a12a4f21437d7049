/*
 * Connects the quiz of a tower floor with the match. OpenQuiz publishes the quiz in its opening
 * state, and StartQuiz must later receive that same data to end the opening and register this
 * controller as the delegate. From then on the quiz reports back through the QuizService methods,
 * which win, lose, return to the start, leave or retry.
 */
namespace Torvane0.Ingame;

partial class MainController : IQuizServiceDelegate
{
    public void QuizServiceWin() => OnTapWinDebug();

    public void QuizServiceLose()
    {
        // A failure reported before the count-down is over has no effect.
        if (IngameService.HasCompletedCountDown)
            KillMeOnDebug();
    }

    public void QuizServiceGoNext() => ReturnToStartAsync().Forget();

    public void QuizServiceGoHomeTapped() => IngameCharaService.OnTapLeaveRoom(withoutInterstitial: false).Forget();

    public void QuizServiceRetryTapped() => RetryQuizAsync().Forget();

    private static QuizServiceData OpenQuiz()
    {
        var quiz = QuizService.Data.Value;
        // A quiz that is still running is kept; otherwise the one for the current floor is
        // fetched.
        if (!quiz.IsNow())
            quiz = QuizService.GetCurrentQuizServiceData(TowerService.CurrentFloor);

        quiz = quiz with { CanShow = TowerService.IsQuizTower, AnimState = QuizAnimState.Opening };
        QuizService.Data.OnNext(quiz);
        return quiz;
    }

    /// <summary>Every mode needs this: nobody walks while the quiz's state is still that of its opening.</summary>
    private void StartQuiz(QuizServiceData quiz)
    {
        if (!TowerService.IsQuizTower)
        {
            QuizService.Data.Value = new QuizServiceData { AnimState = QuizAnimState.NoAnim };
            return;
        }

        QuizService.Data.OnNext(quiz with
        {
            AnimState = QuizAnimState.NoAnim,
            MaxRetryCount = TowerService.MaxRetryCount(isExBoss: false),
            CurrentRetryCount = TowerService.RetryCount,
        });
        // The search includes inactive nodes, as the quiz view may still be hidden.
        Scene.Find<QuizService>(includeInactive: true)?.Delegate = this;
    }

    private static async Task ReturnToStartAsync()
    {
        if (Field is not { } field || Me is not { } me)
            return;

        // The character leaves its box before it is moved. It may vanish while the start position
        // is awaited, hence the second check before the warp.
        me.LeaveBox(isByOthers: false);
        var start = await field.GetStartGridAsync(HumanOrBlue.Human, 0, 0);
        me.IfAlive()?.Warp(start);
    }

    private async Task RetryQuizAsync()
    {
        try
        {
            // A retry costs a finished video. A video that was not completed and one that failed
            // with an exception are reported differently, but both return without counting a
            // retry.
            if (!await AnaLogType.EVW_Quiz_Retry.ShowRewardVideoAdAsync(Lifetime))
            {
                VideoFailure.Report();
                return;
            }
        }
        catch (Exception)
        {
            VideoFailure.ReportMarked();
            return;
        }

        // Raised before the scene loads again, because StartQuiz reads the count for the next
        // attempt.
        TowerService.RetryCount++;
        SceneType.Ingame.Load(isContinued: true);
    }
}
