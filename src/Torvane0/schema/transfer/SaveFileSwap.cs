namespace Torvane0.Database;

/// <summary>Replaces the database file so that a whole save is in place at every moment and the old one can be put back.</summary>
internal static class SaveFileSwap
{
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

    public static void Keep() => File.Delete(Previous);

    public static void Revert() => File.Move(Previous, Current, overwrite: true);

    private static bool IsSoundSave(string path)
    {
        using var connection = new SqliteConnection(path, EasySaveUtility.GetDBKey());
        return connection.Count("SELECT count(*) FROM pragma_quick_check WHERE quick_check <> 'ok';") == 0
            && connection.Count("SELECT count(*) FROM player_info;") > 0;
    }
}
