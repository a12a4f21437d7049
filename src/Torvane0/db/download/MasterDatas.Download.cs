namespace Torvane0.Database;

partial class MasterDatas
{
    private const int FirstDataRow = 2;

    private static DownloadMasterTypeFlag _readyFlag;

    public static string RemotePath => ServerSettings.Current.ContentRoot;
    public static string MasterVersionURL => RemotePath + "/prd/version.json.encrypted.zip";

    public static string MasterGame1URL => RemotePath + "/prd/game2_2.json.encrypted.zip";

    public static string MasterGame2URL => RemotePath + "/prd/game2_3.json.encrypted.zip";

    public static string MasterGame3URL => RemotePath + "/prd/game2_4.json.encrypted.zip";

    public static string MasterGame4URL => RemotePath + "/prd/game2_5.json.encrypted.zip";

    public static string AssetBundleUrl => RemotePath + "/prd/res/";

    /// <summary>The data-source label that non-production builds show beside their version.</summary>
    public static string Environment => "";

    /// <summary>Null until the version file has been fetched.</summary>
    public static VersionEntity? VersionEntity { get; internal set; }

    /// <summary>The remote versions of the game files when a refresh was last offered.</summary>
    public static int[] TmpUpdateMasterVersions { get; private set; } = [];

    public static string GetDownloadURL(DownloadMasterTypeFlag flag) => flag switch
    {
        DownloadMasterTypeFlag.Version => MasterVersionURL,
        DownloadMasterTypeFlag.Game1 => MasterGame1URL,
        DownloadMasterTypeFlag.Game2 => MasterGame2URL,
        DownloadMasterTypeFlag.Game3 => MasterGame3URL,
        DownloadMasterTypeFlag.Game4 => MasterGame4URL,
        _ => "",
    };

    public static void InitReady() => _readyFlag = 0;

    /// <summary>Whether the files have been written in this process.</summary>
    public static bool IsReady(DownloadMasterTypeFlag flags) => _readyFlag.HasFlag(flags);

    public static void SetReady(DownloadMasterTypeFlag flags) => _readyFlag |= flags;

    public static bool IsLocalVersionOld(DownloadMasterTypeFlag flag) =>
        Array.Find(GameMasterFile.All, file => file.Flag == flag) is not { } game || game.LocalVersion < Math.Max(1, game.RemoteVersion);

    /// <summary>Checks for maintenance, then reads the version file into the database and <see cref="VersionEntity"/>.</summary>
    public static async Task<bool> FetchVersionMaster(CancellationToken cancellationToken = default)
    {
        var state = await NTPClient.CheckMaintenanceWithLoading(cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        if (state != MaintenanceState.OutOfDate)
            return false;
        if (await DownloadText(DownloadMasterTypeFlag.Version, cancellationToken) is not { } text)
            return false;

        var written = await ParseDataAsync(text, cancellationToken);
        VersionEntity = DBDataLoader.LoadOne<VersionEntity>();
        return written;
    }

    /// <summary>
    /// Fetches and writes every game file that needs it. A failed download stops at that file. A file with a table that could not be
    /// written keeps its old version, so it is fetched again, and the others go on. Either way the result is false.
    /// </summary>
    public static async Task<bool> CheckAndDownloadMasterDatas(CancellationToken cancellationToken = default)
    {
        var allWritten = true;
        foreach (var file in GameMasterFile.All)
        {
            if (!DBDataLoader.CanUpdate(file.Flag))
                continue;
            var text = await FetchMasterDataAsync(file.Flag);
            if (text.Length == 0)
                return false;

            if (await ParseDataAsync(text, cancellationToken))
                await MarkWritten(file);
            else
                allWritten = false;
        }

        return allWritten;
    }

    /// <summary>The master text of one file; empty after a failure, which the player has been told of.</summary>
    public static async Task<string> FetchMasterDataAsync(DownloadMasterTypeFlag flag) =>
        await DownloadText(flag, CancellationToken.None) ?? "";

    /// <summary>The quick check before a match or a purchase: offers a refresh, and answers true, when a game file is newer.</summary>
    public static async Task<bool> CheckUpdateAsync(CancellationToken cancellationToken = default)
    {
        if (DebugService.Network.IsSkipFetchNtp)
            return false;
        if (await DownloadText(DownloadMasterTypeFlag.Version, cancellationToken) is not { } text)
            return false;

        var remote = ReadGameVersions(text);
        if (!GameMasterFile.All.Where((file, i) => file.LocalVersion < remote[i]).Any())
            return false;

        TmpUpdateMasterVersions = remote;
        GlobalEventDispatcher.Invoke(DispatchEventType.ShowPopupRefreshMasterData);
        return true;
    }

    /// <summary>Saved at once: otherwise a run that ends before the profile's next save would fetch the file again.</summary>
    private static Task MarkWritten(GameMasterFile file)
    {
        SetReady(file.Flag);
        file.Record(PlayerDatas.PlayerEntity, file.RemoteVersion);
        return PlayerDatas.SaveAsync<PlayerEntity>();
    }

    private static int[] ReadGameVersions(string text)
    {
        using var document = MasterSheet.Parse(text);
        var row = MasterSheet.TablesOf(document).GetProperty(DBDataLoader.GetTableName<VersionEntity>())[FirstDataRow];
        return Array.ConvertAll(GameMasterFile.All, file => row.GetProperty(file.VersionMember).GetInt32());
    }

    private static async Task<string?> DownloadText(DownloadMasterTypeFlag flag, CancellationToken cancellationToken)
    {
        try
        {
            var archive = await NetworkClient.Get<byte[]>(GetDownloadURL(flag), cancellationToken);
            cancellationToken.ThrowIfCancellationRequested();
            var text = MWParseManager.GetUnzipData(archive);
            return text.Length > 0 ? text : throw new InvalidDataException("The archive is empty.");
        }
        catch (Exception e)
        {
            Log.Warning($"Could not fetch the master file {flag}: {e.Message}");
            GlobalEventDispatcher.Invoke(DispatchEventType.ShowPopupDownloadFailed);
            return null;
        }
    }
}
