/*
 * Feeds a live QuizView one question with a 30-second limit and acts as its delegate, so the
 * view's time-up report lands in a counter. The tests then read answer cells and visible texts
 * from the scene.
 */
namespace Torvane0.Tests;

public sealed class QuizViewTests : UiGameTest, IQuizViewDelegate
{
    private readonly QuizView _view;
    private int _timeUps;

    public QuizViewTests()
    {
        var question = new QuizDetailEntity { answer0 = "a", answer1 = "b", answer2 = "c", answer3 = "d", correct_index = 2 };
        QuizService.Data.Value = new(0, true, QuizAnimState.NoAnim, new() { goal = 1, time_limit = 30 }, [new(0, question)], 0, 3);
        _view = Node.Create<QuizView>();
        _view.Delegate = this;
        Settle();
    }

    [Fact]
    public void AnswersAreNumberedByTheirSortKeys()
    {
        // Cells are numbered by ascending key: 3, 20, 50, 77 gives b, d, a, c. The correct flag
        // has to travel with answer 2, "c", to place 3.
        _view.Data.Value = _view.Data.Value with { SiblingIndexs = [50, 3, 77, 20] };

        Assert.Equal(
            [(0, "b", false), (1, "d", false), (2, "a", false), (3, "c", true)],
            Scene.FindAll<QuizAnswerCell>().Select(cell => cell.Data.Value).Select(cell => (cell.Index, cell.Content, cell.IsCorrect)));
    }

    [Fact]
    public void TimeUpIsReportedOnceAndHidesTheAnswers()
    {
        Now = Now.AddSeconds(28);
        Settle();
        Assert.Equal(0, _timeUps);

        // This makes 32 seconds, past the limit. The three seconds after it would expose a
        // repeated report.
        Now = Now.AddSeconds(4);
        Run(Wait.Seconds(3));

        Assert.Equal(1, _timeUps);
        Assert.DoesNotContain("a", Texts);
    }

    void IQuizViewDelegate.QuizAnswerCellOnTapped(QuizViewData data, QuizAnswerCellData cellData) { }
    void IQuizViewDelegate.QuizViewTimeUp() => _timeUps++;
}
