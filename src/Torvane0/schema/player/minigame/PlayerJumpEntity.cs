namespace Torvane0.Database;

/// <summary>The jumping mini-game: best and total score, last play.</summary>
public sealed class PlayerJumpEntity : CommonPlayerEntity
{
    [Key] public int JumpId;
    public int BestScore;
    public int TotalScore;
    public long LastChallengedAt;
}
