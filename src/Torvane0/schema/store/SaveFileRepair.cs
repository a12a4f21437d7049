namespace Torvane0.Database;

/// <summary>
/// The master tables share the save's file. Damage to them costs the player nothing, since they can be fetched again.
/// </summary>
internal static class SaveFileRepair
{
    private static string Current => AbstractDAODefine.DatabasePath;
    private static string Rebuilt => Current + ".rebuilt";
    private static string Damaged => Current + ".damaged";

    /// <summary>Call it once every player table has loaded: moves those to a new file, and leaves the masters to the download.</summary>
    public static void RebuildIfDamaged()
    {
        if (IsSound())
        {
            return;
        }

        try
        {
            File.Delete(Rebuilt);
            CopyPlayerTables();
            File.Replace(Rebuilt, Current, Damaged);
            GameMasterFile.ForgetLocalVersions();
            Log.Error($"{Current} was damaged. All of the player's tables were whole and have been kept; the old file is {Damaged}.");
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{Current} is damaged and could not be rebuilt: {error.Message}");
        }
    }

    private static bool IsSound()
    {
        try
        {
            using var scope = new DatabaseScope();
            return scope.Connection.IsSound();
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    private static void CopyPlayerTables()
    {
        using var connection = new SqliteConnection(Rebuilt, EasySaveUtility.GetDBKey());
        using (var attach = connection.Prepare("ATTACH DATABASE ? AS damaged KEY ?;"))
        {
            attach.Bind(1, Current);
            attach.Bind(2, EasySaveUtility.GetDBKey());
            attach.Step();
        }

        connection.ExecuteSql("BEGIN;");
        foreach (var table in connection.Query("SELECT name, sql FROM damaged.sqlite_master WHERE type = 'table';").Rows)
        {
            if (table["name"] is string name && PlayerTables.Contains(name))
            {
                connection.ExecuteSql((string)table["sql"]!);
                connection.ExecuteSql($"INSERT INTO main.{name} SELECT * FROM damaged.{name};");
            }
        }

        connection.ExecuteSql("COMMIT;");
    }
}
