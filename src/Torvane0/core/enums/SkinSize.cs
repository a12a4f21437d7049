namespace Torvane0.Database;

/// <summary>The size at which a character is drawn.</summary>
public enum SkinSize
{
    S = 0,
    M = 1,
    L = 2,
    LL = 3,
    Ex = 4,
}
