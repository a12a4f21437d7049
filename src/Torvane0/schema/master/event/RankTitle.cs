namespace Torvane0.Database;

/// <summary>A band of an event's personal ranking, best first.</summary>
public enum RankTitle
{
    Master = 0,
    SS = 1,
    S = 2,
    AA = 3,
    A = 4,
    B = 5,
    C = 6,
}
