namespace Torvane0.Database;

/// <summary>The result of a read.</summary>
public enum SqliteResultType
{
    Success,
    ErrorOnOpen,
    ErrorOnPrepare,
    ErrorOnExecute,
    ErrorNoDBFile,
    ErrorUnknown,
}

public static class SqliteResultTypeExtension
{
    public static bool IsSuccess(this SqliteResultType result) => result == SqliteResultType.Success;
}
