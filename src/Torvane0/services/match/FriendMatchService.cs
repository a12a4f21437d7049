namespace Torvane0.Database.Service;

/// <summary>Matches among friends.</summary>
public static partial class FriendMatchService
{
    /// <summary>Whether the match last started is a friend match.</summary>
    public static bool IsNow() => PlayerDatas.AnalyticsEntity.LastMatchType == nameof(MatchType.Friend);
}
