namespace Torvane0.Database;

/// <summary>How a step of an account transfer ended.</summary>
public enum MigrationResult
{
    Success = 0,

    /// <summary>A request, the upload or the download failed.</summary>
    ErrorAPI = 100,

    /// <summary>The service does not know this pair of user id and code.</summary>
    ErrorInvalidId = 101,

    /// <summary>The downloaded database is not a usable save.</summary>
    ErrorPrepareSql = 102,

    /// <summary>The code has been redeemed already.</summary>
    ErrorCountOver = 103,

    /// <summary>The uploaded copy could not be found again.</summary>
    ErrorOnUpload = 104,

    /// <summary>The uploaded copy is too small to be a save.</summary>
    ErrorOnValidateSize = 105,

    ErrorExpired = 106,
}

public static class MigrationResultExtension
{
    public static bool IsSuccess(this MigrationResult result) => result == MigrationResult.Success;
}
