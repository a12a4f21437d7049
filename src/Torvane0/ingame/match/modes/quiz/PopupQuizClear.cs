/*
 * Shows the verdict for a finished quiz, then waits for the result controller to appear and skips
 * its opening.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The last right answer. It stands in for the opening of the match's result.</summary>
public sealed class PopupQuizClear() : PopupQuizJudgment("Clear", "se_quiz_door_open", "se_quiz_clear")
{
    protected override float Seconds => 2.6f;

    /// <summary>
    /// A state name of its own gives this popup a second clip besides the usual show clip, which
    /// OnStart plays with the skip as its callback.
    /// </summary>
    protected override string StateName => "QuizJudgment_ClearAnimation";

    protected override Node Words() => Column(Outlined("全問正解", Theme.TextTitle), GoldText("クリア！", 80)).Gap(0);

    protected override void OnStart()
    {
        base.OnStart();
        Play(StateName, () => SkipResultOpeningAsync().Forget());
    }

    private async Task SkipResultOpeningAsync()
    {
        // The controller may not be in the scene yet when the callback comes.
        await Wait.Until(() => Scene.Find<ResultController>() is not null, Lifetime);
        Scene.Find<ResultController>()?.Skip();
    }
}
