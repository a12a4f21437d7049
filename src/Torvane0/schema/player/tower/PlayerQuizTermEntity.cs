namespace Torvane0.Database;

/// <summary>A quiz-tower term and when its tutorial was shown.</summary>
public sealed class PlayerQuizTermEntity : CommonPlayerEntity, ITermTutorialRow
{
    [Key] public int QuizTermId;
    public long LastTutorialShownAt;

    long ITermTutorialRow.LastTutorialShownAt { get => LastTutorialShownAt; set => LastTutorialShownAt = value; }
}
