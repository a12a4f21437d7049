namespace Torvane0.Database.Service;

/// <summary>Matches among friends.</summary>
public static partial class FriendMatchService
{
    // TODO(services): whether the last match started was a friend match
    public static bool IsNow() => false;
}
