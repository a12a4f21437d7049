namespace Torvane0.Database;

/// <summary>
/// Moves an account between devices. The old one uploads its database under a code from the transfer service; the new one
/// redeems that code. All that must last is in the transfer row.
/// </summary>
public sealed partial class DataMigrationManager : MWSingletonMonoBehaviour<DataMigrationManager>
{
    /// <summary>Whether the transfer scene closes to the title rather than to the out-game.</summary>
    public static bool BackToLoading { get; set; }

    public bool HasMigrationId => !IsDefaultValue(Row.MigrationId);

    private static PlayerDataMigrationEntity Row => PlayerDatas.DataMigrationEntity;

    public bool IsLocalMigrationIdExpired() => MWUtil.Time.GetNow() >= Row.ExpirationTime;

    /// <summary>Forgets the user id and the code in memory; the next save writes that.</summary>
    public void ClearLocalMigrationId()
    {
        Row.UserId = "";
        Row.MigrationId = "";
        Row.ExpirationTime = 0;
    }

    public void ClearLocalMigrationIdIfNeeded()
    {
        if (HasMigrationId && IsLocalMigrationIdExpired())
        {
            ClearLocalMigrationId();
        }
    }

    public string GetMigrationId()
    {
        ClearLocalMigrationIdIfNeeded();
        return Row.MigrationId;
    }

    /// <summary>An unset text column holds "0".</summary>
    private static bool IsDefaultValue(string? value) => value is null or "" or "0";

    private static void SaveRow() => PlayerDatas.SaveAsync<PlayerDataMigrationEntity>().Forget();
}
