namespace Torvane0.Database;

partial class PlayerDatas
{
    public const string SaveErrorTitle = "セーブエラー";
    private const string SaveErrorText = "データを保存できませんでした。\n空き容量と、保存先に書き込めるかを\n確認してください。";

    private static bool _isSaveFailing;

    /// <summary>Tidies and writes one table. Called on the main thread, it has finished when it returns.</summary>
    public static async Task SaveAsync<T>(CancellationToken cancellation = default) where T : CommonPlayerEntity
    {
        await MainThread.Switch();
        cancellation.ThrowIfCancellationRequested();
        Tidy(typeof(T));
        if (DaoOf<T>() is { } dao)
            Report(dao.Save());
    }

    /// <summary>Writes one table as it is.</summary>
    public static void Save(Type type) => Report(_daoDic[type].Save());

    /// <summary>Writes several tables with a single commit, so a crash cannot keep a reward and lose its price.</summary>
    public static async Task SaveAsync(IEnumerable<Type> types, CancellationToken cancellation = default)
    {
        await MainThread.Switch();
        cancellation.ThrowIfCancellationRequested();
        if (DaoOf<PlayerEntity>() is not { } dao)
            return;

        // The first failure ends it: a full disk has rolled everything back, and the tables after it would be committed alone.
        Report(dao.WriteTogether(() => types.All(type =>
        {
            Tidy(type);
            return _daoDic[type].Save();
        })));
    }

    /// <summary>Writes every table with a single commit.</summary>
    public static Task SaveAllDataAsync(CancellationToken cancellation = default) => SaveAsync(_daoDic.Keys, cancellation);

    /// <summary>The full names of the row classes that hold a row which has never been written.</summary>
    public static List<string> GetNotSavedTableNames() =>
        [.. _daoDic.Where(table => table.Value.GetDatas().Exists(row => !row.IsSaved)).Select(table => table.Key.FullName!)];

    /// <summary>Tells the player once, and not again until saving has worked. What was not written stays in memory.</summary>
    private static void Report(bool isSaved)
    {
        if (!isSaved && !_isSaveFailing)
            GlobalEventDispatcher.Invoke(DispatchEventType.ShowMessagePopup, SaveErrorTitle, SaveErrorText);
        _isSaveFailing = !isSaved;
    }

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
