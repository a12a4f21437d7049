namespace Torvane0.Database;

/// <summary>Names the band of a player's race points for analytics.</summary>
public static class PlayerRaceEntityExt
{
    public static string AnalyticsScoreKey(this PlayerRaceEntity playerData) => "Get_Total_RacePoint_" + playerData.Score switch
    {
        > 1000 => "1000over",
        > 500 => "500to1000",
        > 400 => "400to500",
        > 300 => "300to400",
        > 200 => "200to300",
        > 100 => "100to200",
        > 50 => "50to100",
        _ => "0to50",
    };
}
