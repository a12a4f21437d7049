namespace Torvane0.Database;

/// <summary>The player's own data, in memory for the whole process.</summary>
public static partial class PlayerDatas
{
    // TODO(db): the store behind these
    public static bool HasInit { get; private set; }
    public static PlayerEntity PlayerEntity => GetOne<PlayerEntity>();
    public static List<T> List<T>() where T : CommonPlayerEntity => [];
    public static T GetOne<T>() where T : CommonPlayerEntity, new() => List<T>().Get(0);
    public static bool AddIfEnable<T>(T row) where T : CommonPlayerEntity => true;
    public static Task SaveAsync<T>(CancellationToken cancellation = default) where T : CommonPlayerEntity => Task.CompletedTask;
    public static Task SaveAllDataAsync(CancellationToken cancellation = default) => Task.CompletedTask;
}
