namespace Torvane0.Net;

/// <summary>Which page of a ranking: from the first place, or around the player.</summary>
public enum RankingMode
{
    Top = 0,
    Self = 1,
}

public enum ZurezovRankingType
{
    Team = 0,
    Personal = 1,
}

/// <summary>One line of a ranking. A team's line has the team key as its name and no profile id.</summary>
public record struct RankingDto(
    int EventId, int Rank, string Name, double Score64, bool IsSelf, string RankingImageId, RankingMode Mode, ZurezovRankingType Type)
{
    /// <summary>The number of ranked players; 0 unless a caller attaches it.</summary>
    public int Pn { get; set; }
}
