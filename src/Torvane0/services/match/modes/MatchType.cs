namespace Torvane0.Database;

/// <summary>Whether a match was played with strangers or in a friends' room.</summary>
public enum MatchType
{
    Free = 0,
    Friend = 1,
}
