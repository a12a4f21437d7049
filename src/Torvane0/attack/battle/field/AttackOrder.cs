namespace Torvane0.Outgame;

/// <summary>What draws over what on the battle field.</summary>
internal static class AttackOrder
{
    public const int Background = -100;
    public const int Human = 0;
    public const int Wall = 1;
    public const int Party = 100;
    public const int Effect = 1000;
}
