namespace Torvane0.Common.Enum;

/// <summary>How the checks before a match ended; the server-error notice shows it as its code.</summary>
public enum LoadingResultType
{
    Unknown,
    Success,
    InMaintenance,
    CanUpdateMaster,
    Error,
}

public static class LoadingResultTypeExtension
{
    public static bool IsSuccess(this LoadingResultType type) => type == LoadingResultType.Success;
}
