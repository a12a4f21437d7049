/*
 * Names the status numbers of a score server's reply and turns them into the results that callers
 * see.
 */
namespace Torvane0.Net;

/// <summary>The "sc" member of a score server's reply.</summary>
public enum RankAPIStatusCode
{
    Success = 0,
    Failed = 1,
    AlreadyRegistered = 3,
    Unknown = 4,
}

public static class RankAPIStatusCodeExtension
{
    public static bool IsSuccess(this RankAPIStatusCode statusCode) => statusCode == RankAPIStatusCode.Success;

    /// <summary>
    /// A number cast to this enum need not be a named member: 2 falls to the last arm and becomes
    /// UnknownStatusCodeError.
    /// </summary>
    public static RankAPIResult ToRankAPIResult(this RankAPIStatusCode statusCode) => statusCode switch
    {
        RankAPIStatusCode.Success => RankAPIResult.Success,
        RankAPIStatusCode.Failed => RankAPIResult.ServerError,
        RankAPIStatusCode.AlreadyRegistered => RankAPIResult.AlreadyRegistered,
        _ => RankAPIResult.UnknownStatusCodeError,
    };
}
