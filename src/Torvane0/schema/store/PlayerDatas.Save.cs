namespace Torvane0.Database;

partial class PlayerDatas
{
    /// <summary>Tidies and writes one table. Called on the main thread, it has finished when it returns.</summary>
    public static async Task SaveAsync<T>(CancellationToken cancellation = default) where T : CommonPlayerEntity
    {
        await MainThread.Switch();
        cancellation.ThrowIfCancellationRequested();
        Tidy(typeof(T));
        DaoOf<T>()?.Save();
    }

    /// <summary>Writes one table as it is.</summary>
    public static void Save(Type type) => _daoDic[type].Save();

    /// <summary>Writes several tables with a single commit, so a crash cannot keep a reward and lose its price.</summary>
    public static async Task SaveAsync(IEnumerable<Type> types, CancellationToken cancellation = default)
    {
        await MainThread.Switch();
        cancellation.ThrowIfCancellationRequested();
        DaoOf<PlayerEntity>()?.WriteTogether(() =>
        {
            foreach (var type in types)
            {
                Tidy(type);
                Save(type);
            }

            return true;
        });
    }

    /// <summary>Writes every table with a single commit.</summary>
    public static Task SaveAllDataAsync(CancellationToken cancellation = default) => SaveAsync(_daoDic.Keys, cancellation);

    /// <summary>The full names of the row classes that hold a row which has never been written.</summary>
    public static List<string> GetNotSavedTableNames() =>
        [.. _daoDic.Where(table => table.Value.GetDatas().Exists(row => !row.IsSaved)).Select(table => table.Key.FullName!)];

    private static void Tidy(Type type)
    {
        if (type == typeof(PlayerEventEntity))
            RefreshPlayerEventEntity();
        else if (type == typeof(PlayerNameRewardEntity))
            RefreshPlayerNameRewardEntity();
        else if (type == typeof(PlayerExpressTowerTicketHistoryEntity))
            RefreshPlayerExpressTowerTicketHistoryEntity();
    }

    private static void RefreshPlayerEventEntity() => Set(List<PlayerEventEntity>()
        .GroupBy(row => row.EventId)
        .OrderBy(rows => rows.Key)
        .Select(rows => rows.MaxBy(row => row.GetScore())!)
        .ToList());

    private static void RefreshPlayerNameRewardEntity() => Set(List<PlayerNameRewardEntity>()
        .GroupBy(row => row.NameRewardId)
        .Select(rows => rows.FirstOrDefault(row => row.IsReceived) ?? rows.Last())
        .ToList());

    private static void RefreshPlayerExpressTowerTicketHistoryEntity() =>
        List<PlayerExpressTowerTicketHistoryEntity>().Sort((a, b) => b.PurchasedAt.CompareTo(a.PurchasedAt));
}
