namespace Torvane0.Common.Enum;

/// <summary>The rank bands of the five-player escape.</summary>
public enum RankTypeDravikFive
{
    Normal,
    Rainbow,
    Gold,
    Silver,
}
