namespace Torvane0.Database;

/// <summary>Sums of the analytics totals.</summary>
public static class PlayerAnalyticsEntityExt
{
    /// <summary>Wolf matches are counted apart.</summary>
    public static int TotalMatchCount(this PlayerAnalyticsEntity entity) => entity.TotalFriendMatchCount + entity.TotalRandomMatchCount;
}
