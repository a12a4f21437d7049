using SQLitePCL;

namespace Torvane0.Backend;

/// <summary>SQLite's own words for what went wrong. They never hold a statement's values.</summary>
internal sealed class DatabaseException(int result, string message) : IOException(message)
{
    public bool IsDamage => result is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB;
}
