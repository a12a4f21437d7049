namespace Torvane0.Database;

/// <summary>How the recipients of a compensation are chosen.</summary>
public enum CompensationScopeType
{
    EventRank = 0,
}
