namespace Torvane0.Database.Service;

/// <summary>The stage that turns a quiz's outcomes into the match's own.</summary>
public interface IQuizServiceDelegate
{
    void QuizServiceWin();

    void QuizServiceLose();

    void QuizServiceGoNext();

    void QuizServiceGoHomeTapped();

    void QuizServiceRetryTapped();
}
