namespace Torvane0.Database;

partial class DBDataLoader
{
    /// <summary>Restores the collection and then refreshes its backup, unless that would overwrite one that could not be fetched.</summary>
    public static async Task RestoreData()
    {
        if (DataRestoreManager.I is { } manager && (await manager.RestoreAsync() || manager.IsFirstRestore()))
        {
            await manager.UpdateRestoreDataAsync();
        }
    }
}
