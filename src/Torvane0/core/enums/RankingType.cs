namespace Torvane0.Common.Enum;

/// <summary>The rankings that scores go to.</summary>
public enum RankingType
{
    Season,
    DravikFive,
    Total,
    RaceGP,
    End,
}
