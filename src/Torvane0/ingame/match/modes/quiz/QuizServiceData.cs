namespace Torvane0.Database.Service;

/// <summary>Where a question stands: not shown yet, waiting for an answer, or showing its verdict.</summary>
public enum QuizAnimState
{
    Opening,
    NoAnim,
    Success,
    Failed,
}

/// <summary>A drawn question and its place in the run, from 0.</summary>
public readonly record struct QuizDetailData(int Index, QuizDetailEntity QuizDetail, bool IsCompleted = false);

/// <summary>One run of a quiz floor. The default record is no run.</summary>
public record struct QuizServiceData(
    int CurrentIndex, bool CanShow, QuizAnimState AnimState, QuizFloorEntity? QuizFloor, QuizDetailData[]? QuizDetailDatas,
    int CurrentRetryCount, int MaxRetryCount)
{
    /// <summary>The questions to answer: the floor's goal, or fewer when its group has no more.</summary>
    public readonly int Goal => QuizDetailDatas?.Length ?? 0;
}

public static class QuizServiceDataExtension
{
    public static bool IsNow(this QuizServiceData data) => data.Goal > 0;
}
