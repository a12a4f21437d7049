namespace Torvane0.Database;

/// <summary>The word sets that the player arranges, one per family of modes.</summary>
public enum EmotionWordUseCaseType
{
    For100 = 0,
    ForV = 1,
    ForWolf = 2,
    End = 3,
}
