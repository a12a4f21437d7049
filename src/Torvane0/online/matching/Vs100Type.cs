namespace Torvane0.Online;

/// <summary>The variants of the survival mode.</summary>
public enum Vs100Type
{
    Normal,
    Infection,
    Advent,
    KeyFes,
}
