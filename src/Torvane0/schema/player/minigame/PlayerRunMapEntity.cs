namespace Torvane0.Database;

/// <summary>One map of the running game at normal (0) or hard (1) difficulty: best score and clear state.</summary>
public sealed class PlayerRunMapEntity : CommonPlayerEntity
{
    [Key] public int RunId;
    [Key] public int MapIndex;
    [Key] public int IsHardInt;
    public int BestScore;
    public int HasCleardInt;
}
