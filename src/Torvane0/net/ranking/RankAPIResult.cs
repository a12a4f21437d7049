namespace Torvane0.Net;

/// <summary>How a ranking operation ended, in the score-server client or in a check of its callers.</summary>
public enum RankAPIResult
{
    Success = 0,
    InvalidEventID = 1,
    InvalidToken = 2,
    InvalidParamZeroScore = 3,
    InvalidParamScoreSmallerThanOldOne = 4,
    ServerError = 5,
    UnknownStatusCodeError = 6,
    AlreadyRegistered = 7,
    InvalidParamSameScore = 8,
    NetworkClientException = 9,
    ProbablyAlreadyRegistered = 10,
}

public static class RankAPIResultExtension
{
    public static bool IsSuccess(this RankAPIResult result) => result is RankAPIResult.Success or RankAPIResult.ProbablyAlreadyRegistered;
}
