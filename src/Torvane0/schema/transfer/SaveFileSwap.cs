namespace Torvane0.Database;

/// <summary>Replaces the database file so that a whole save is in place at every moment and the old one can be put back.</summary>
internal static class SaveFileSwap
{
    private const string UnsettledSuffix = ".unsettled-";

    private static string Current => AbstractDAODefine.DatabasePath;
    private static string Incoming => Current + ".incoming";
    private static string Previous => Current + ".previous";

    /// <summary>False, with nothing changed, when the bytes are not a sound save under this deployment's key.</summary>
    public static bool TryInstall(byte[] database)
    {
        try
        {
            AtomicFile.WriteAllBytes(Incoming, database);
            if (!IsSoundSave(Incoming))
            {
                Debug.LogWarning("The downloaded save is damaged or has no profile.");
                return false;
            }

            File.Replace(Incoming, Current, Previous);
            return true;
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The downloaded save cannot be used: {error.Message}");
            return false;
        }
        finally
        {
            File.Delete(Incoming);
        }
    }

    public static void Keep()
    {
        File.Delete(Previous);
        foreach (var file in Directory.GetFiles(Path.GetDirectoryName(Current)!, $"{AbstractDAODefine.DB_NAME}{UnsettledSuffix}*"))
            File.Delete(file);
    }

    /// <param name="unsettledCode">A code that may be spent: its save is kept for the next try.</param>
    public static void Revert(string? unsettledCode) =>
        File.Replace(Previous, Current, unsettledCode is null ? null : UnsettledOf(unsettledCode));

    public static bool HasUnsettled(string code) => File.Exists(UnsettledOf(code));

    public static byte[] ReadUnsettled(string code) => File.ReadAllBytes(UnsettledOf(code));

    private static string UnsettledOf(string code) => Current + UnsettledSuffix + code;

    private static bool IsSoundSave(string path)
    {
        using var connection = new SqliteConnection(path, EasySaveUtility.GetDBKey());
        return connection.IsSound()
            && connection.Count("SELECT count(*) FROM player_info;") > 0;
    }
}
