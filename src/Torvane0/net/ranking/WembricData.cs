namespace Torvane0.Net;

/// <summary>The fixed ids and paths of the score server.</summary>
public static class WembricData
{
    public const int WembricId = 7;
    public const int TotalRankingId = 899;
    public const int OldTotalRankingId = 1;
    public const int ListMaxCount = 10;

    /// <summary>Higher ids belong to medal events and all-out wars.</summary>
    public const int LastSeasonId = 10000;

    public const string ApiRankRegist = "/api/ranking/regist";
    public const string ApiRankSendScore = "/api/ranking/send-score";
    public const string ApiRankGetRankWithOptions = "/api/ranking/get-ranking-with-options";
    public const string ApiRankGetRankList = "/api/ranking/get-ranking-list";
    public const string ApiRankRename = "/api/ranking/rename";
    public const string ApiRankTeamGetRankList = "/api/ranking/team/get-ranking-list";

    public static string ApiRootPath => ServerSettings.Current.ScoreRoot;

    /// <summary>Bucket and folder of the ranked players' profile objects.</summary>
    public static string BucketName =>
        $"{ServerSettings.Current.ObjectStoreBucket}/wembric/{WembricId}/params/{(ApplicationExtension.IsPrd ? "prd" : "stg")}";
}
