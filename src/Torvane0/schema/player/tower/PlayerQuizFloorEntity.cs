namespace Torvane0.Database;

/// <summary>A quiz-tower floor and when it was last tried.</summary>
public sealed class PlayerQuizFloorEntity : CommonPlayerEntity
{
    [Key] public int QuizTermId;
    [Key] public int QuizFloorId;
    public long LastChallengedAt;
}
