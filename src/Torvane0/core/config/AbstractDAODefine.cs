namespace Torvane0.Core;

/// <summary>Where the local database lives, and the native codes of SQLite.</summary>
public static class AbstractDAODefine
{
    public const string DB_NAME = "tmp.png";

    public const int SQLITE_INTEGER = 1;
    public const int SQLITE_FLOAT = 2;
    public const int SQLITE_TEXT = 3;
    public const int SQLITE_BLOB = 4;
    public const int SQLITE_NULL = 5;

    public enum SqliteResult
    {
        OK = 0,
        ERROR = 1,
        INTERVAL = 2,
        ErrorNoDBFile = 14,
        ROW = 100,
        DONE = 101,
    }

    /// <summary>Empty, with an error logged, until launch has recorded the data folder.</summary>
    public static string DatabasePath
    {
        get
        {
            if (ApplicationExtension.PersistentDataPath.Length > 0)
            {
                return Path.Combine(ApplicationExtension.PersistentDataPath, DB_NAME);
            }

            Debug.LogError($"The data folder is not known yet.\n{Environment.StackTrace}");
            return "";
        }
    }
}
