namespace Torvane0.Database;

/// <summary>Turns a tap score into a number of draws.</summary>
public static class PlayerConsecutiveTapGachaEntityExtension
{
    public static int GetItemCount(this PlayerConsecutiveTapGachaEntity entity, int min, int max) =>
        Math.Max(Math.Min(entity.MaxScore, max), min);
}
