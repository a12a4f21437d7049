namespace Torvane0.Debugging;

// What the rows of many pages do.
partial class BaseDebugController
{
    protected const string Done = "設定しました";
    protected const string Applied = "反映しました";

    protected static long NowSeconds => (long)MWUtil.Time.GetNow();

    /// <summary>A token or a code as a problem report may picture it. Whatever stands for none stays readable.</summary>
    protected static string Masked(string secret) => secret is "" or "0" or WembricClient.PlaceholderToken ? secret : "****";

    protected static List<T> Unlocked<T>() where T : CommonUnlockEntity => MasterDatas.List<T>().FindAll(MasterDatas.IsUnlock);

    /// <summary>The player's row with a key, or a new one that joins its table only once it is stored.</summary>
    protected static T RowOf<T>(params ReadOnlySpan<int> ids) where T : CommonPlayerEntity, new() => PlayerDatas.List<T>().Get(ids);

    protected static void Store<T>(T row) where T : CommonPlayerEntity
    {
        PlayerDatas.AddIfEnable(row);
        Save<T>();
    }

    protected static void Remove<T>(Predicate<T> match) where T : CommonPlayerEntity
    {
        var rows = PlayerDatas.List<T>();
        if (rows.RemoveAll(match) == 0)
            return;
        // A save leaves the table alone once its last row has gone, unless it is told.
        if (rows.Count == 0)
            PlayerDatas.Remove<T>();
        Save<T>();
    }

    protected static void LogLines(IEnumerable<string> lines)
    {
        foreach (var line in lines)
            Log.Info(line);
    }

    protected Action Saying(string notice, Action action) => action + (() => Notify(notice));

    /// <summary>For a row whose effect the menu would cover.</summary>
    protected Action Closing(Action? action) => action + CloseMenu;

    /// <summary>A row for each term, which moves the game clock to its start.</summary>
    protected void ListStartTimes(MWDebugMenuList menu, IEnumerable<CommonUnlockEntity> terms, Action? onMoved = null)
    {
        foreach (var term in terms)
        {
            menu.AddItem($"{term.id}. ({term.StartDate}-", Saying(Done, () =>
            {
                MWUtil.Time.UpdateManualTime(MWUtil.Time.GetDateTime(MWUtil.Time.ConvertStringToDate(term.StartDate)));
                onMoved?.Invoke();
            }));
        }
    }
}
