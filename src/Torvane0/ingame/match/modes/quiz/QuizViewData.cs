namespace Torvane0.Database.Service;

/// <summary>What the quiz view shows. <c>SiblingIndexs</c> are the answers' random sort keys.</summary>
public readonly record struct QuizViewData(
    int Index, QuizFloorEntity? QuizFloor, QuizDetailData QuizDetailData, long AnswerEndTime, bool CanShow, int[] SiblingIndexs,
    QuizAnimState AnimState);

public interface IQuizViewDelegate
{
    void QuizAnswerCellOnTapped(QuizViewData data, QuizAnswerCellData cellData);

    void QuizViewTimeUp();
}
