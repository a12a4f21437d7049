using System.Runtime.InteropServices;

namespace Torvane0.Playtest;

/// <summary>
/// Keeps the save as it stands before each commit, which is what a game ended at that moment leaves behind. The database itself tells of
/// its commits, so that two straight after each other are two cuts.
/// </summary>
internal static class SaveCuts
{
    private const int Ok = 0;

    // Fields, because native code holds them.
    private static readonly OpenHook OnOpen = Watch;
    private static readonly CommitHook OnCommit = BeforeCommit;

    private static string? _folder;

    private delegate int OpenHook(nint database, nint error, nint api);
    private delegate int CommitHook(nint context);

    public static int Count { get; private set; }

    public static void Begin(string folder)
    {
        _folder = folder;
        Count = 0;
        _ = AddOpenHook(Marshal.GetFunctionPointerForDelegate(OnOpen));
    }

    /// <summary>Keeps the save as it is now. The large files never change, so they are left out.</summary>
    public static void Take()
    {
        string cut = Directory.CreateDirectory(Path.Combine(_folder!, $"{Count++:000}")).FullName;
        foreach (string file in Directory.GetFiles(ApplicationExtension.PersistentDataPath).Where(file => !file.EndsWith(".mp4")))
            File.Copy(file, Path.Combine(cut, Path.GetFileName(file)));
    }

    private static int Watch(nint database, nint error, nint api)
    {
        if (Marshal.PtrToStringUTF8(FileName(database, "main")) == Path.GetFullPath(AbstractDAODefine.DatabasePath))
            _ = SetCommitHook(database, Marshal.GetFunctionPointerForDelegate(OnCommit), 0);
        return Ok;
    }

    private static int BeforeCommit(nint context)
    {
        Take();
        return Ok;
    }

    [DllImport("sqlite3mc", EntryPoint = "sqlite3_auto_extension")]
    private static extern int AddOpenHook(nint hook);

    [DllImport("sqlite3mc", EntryPoint = "sqlite3_commit_hook")]
    private static extern nint SetCommitHook(nint database, nint hook, nint context);

    [DllImport("sqlite3mc", EntryPoint = "sqlite3_db_filename")]
    private static extern nint FileName(nint database, [MarshalAs(UnmanagedType.LPUTF8Str)] string schema);
}
