/*
 * Plays a quiz floor through QuizService with the test itself as the delegate, which writes each
 * callback to a list in order. The constructor sets the shared quiz data before it creates the
 * service, and Answer taps cells and waits for the outcome.
 */
namespace Torvane0.Tests;

public sealed class QuizServiceTests : GameTest, IQuizServiceDelegate
{
    private readonly List<string> _outcomes = [];
    private readonly QuizService _service;

    public QuizServiceTests()
    {
        AddMaster(new QuizTermEntity { main_id = AddMaster(new QuizEntity { quiz_floor_ids = "1" }).id });
        // The goal of 5 exceeds the two questions added below, so a win has to come after two
        // correct answers.
        AddMaster(new QuizFloorEntity { goal = 5 });
        AddMaster(new QuizDetailEntity(), new QuizDetailEntity());
        QuizService.Data.Value = QuizService.GetCurrentQuizServiceData(1) with { AnimState = QuizAnimState.NoAnim };
        _service = Node.Create<QuizService>();
        _service.Delegate = this;
    }

    [Fact]
    public void AFloorWithTooFewQuestionsIsClearedByThoseItHas()
    {
        // Both taps land in one frame and only the first counts; otherwise the wrong one would end
        // the game.
        Answer(true, false);
        Answer(true);

        Assert.Equal(["next", "win"], _outcomes);
        Reload();
        Assert.True(PlayerDatas.List<PlayerQuizFloorEntity>().Single().LastChallengedAt > 0);
    }

    [Theory]
    [InlineData("不正解")]
    [InlineData("タイムアップ")]
    public void NoAnswerCountsAfterALoss(string title)
    {
        if (title == "不正解")
            Answer(false);
        else
            _service.QuizViewTimeUp();
        Answer(true);

        var popup = Scene.Find<PopupQuizGameOver>()!;
        Assert.Equal(title, popup.Data.Value.Title);
        // Declining reports "home" at once, and "lose" follows when the popup closes.
        popup.NoEvent!();
        Run(popup.WaitForCloseAsync());
        Assert.Equal(["home", "lose"], _outcomes);
    }

    void IQuizServiceDelegate.QuizServiceWin() => _outcomes.Add("win");
    void IQuizServiceDelegate.QuizServiceLose() => _outcomes.Add("lose");
    void IQuizServiceDelegate.QuizServiceGoNext() => _outcomes.Add("next");
    void IQuizServiceDelegate.QuizServiceGoHomeTapped() => _outcomes.Add("home");
    void IQuizServiceDelegate.QuizServiceRetryTapped() => _outcomes.Add("retry");

    private void Answer(params bool[] inOneFrame)
    {
        foreach (var isCorrect in inOneFrame)
            _service.QuizAnswerCellOnTapped(default, new() { IsCorrect = isCorrect });
        // Waits only after the last tap, so no frame passes between the taps of one call.
        Run(Wait.Seconds(5));
    }
}
