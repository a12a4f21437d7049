namespace Torvane0.Database;

/// <summary>A failed native call. The table accessors turn it into a result code.</summary>
public sealed class SqliteException(SqliteResultType stage, int code, string message) : Exception($"{message} (code {code})")
{
    /// <summary>Whether opening, preparing or executing failed.</summary>
    public SqliteResultType Stage { get; } = stage;

    /// <summary>The native result code.</summary>
    public int Code { get; } = code;
}
