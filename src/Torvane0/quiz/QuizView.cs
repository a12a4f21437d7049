namespace Torvane0.Database.Service;

/// <summary>What the quiz view shows. <c>SiblingIndexs</c> are the answers' random sort keys.</summary>
public readonly record struct QuizViewData(
    int Index, QuizFloorEntity? QuizFloor, QuizDetailData QuizDetailData, long AnswerEndTime, bool CanShow, int[] SiblingIndexs,
    QuizAnimState AnimState);

/// <summary>One of the four answers.</summary>
public readonly record struct QuizAnswerCellData(int Index, string Content, bool IsCorrect, int SiblingIndex);

public interface IQuizViewDelegate
{
    void QuizAnswerCellOnTapped(QuizViewData data, QuizAnswerCellData cellData);

    void QuizViewTimeUp();
}

/// <summary>The question, its answers and its clock.</summary>
// TODO(quiz): the view itself
public sealed class QuizView : Component
{
    public IQuizViewDelegate? Delegate { get; set; }
}
