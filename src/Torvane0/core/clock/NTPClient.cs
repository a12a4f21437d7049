namespace Torvane0.Core;

/// <summary>Measures the device clock's error against the time service, whose reply also says whether maintenance is under way.</summary>
public static class NTPClient
{
    private const int RequestTimeOutSeconds = 20;

    private static readonly SceneRef<PopupCommon> _notice = new();

    /// <summary>The server's time at which <see cref="WallClock.Uptime"/> was zero.</summary>
    private static DateTime? _zeroUptimeAt;

    /// <summary>Server time minus device time, in seconds.</summary>
    public static double DiffTimeFromServer { get; set; }

    /// <summary>Whether the server has answered since launch, or since the last return from the background.</summary>
    public static bool IsFixedDiffTime { get; set; }

    /// <summary>The server's time, running on from its answer whatever the device's clock is set to. Before, it is that clock's.</summary>
    public static DateTime UtcNow => _zeroUptimeAt + WallClock.Uptime ?? WallClock.UtcNow.UtcDateTime;

    public static string SERVER_TIME_URL_RPD => $"{ServerSettings.Current.TimeRoot}/api/ast";
    public static string SERVER_TIME_URL_STG => $"{ServerSettings.Current.TimeRoot}/api/sgast";
    public static string SERVER_TIME_URL => SERVER_TIME_URL_RPD;

    /// <summary>Never fails: any trouble raises the download-failed event and gives <see cref="MaintenanceState.Error"/>.</summary>
    public static async Task<(double UnixTime, MaintenanceState State)> GetServerTimeAsync()
    {
        try
        {
            var text = await NetworkClient.Get<string>(SERVER_TIME_URL, CancellationToken.None, RequestTimeOutSeconds);
            var reply = MWParseManager.ParseServerTimeData(text);
            IsFixedDiffTime = true;
            CommonService.IsAirPlaneMode = false;
            return reply;
        }
        catch (Exception exception)
        {
            Debug.LogWarning($"No server time: {exception.Message}");
            GlobalEventDispatcher.Invoke(DispatchEventType.ShowPopupDownloadFailed);
            return (0, MaintenanceState.Error);
        }
    }

    /// <summary>Asks the server, and corrects the clock unless it is in maintenance.</summary>
    public static async Task<MaintenanceState> IsMaintenanceNow()
    {
        await MainThread.Switch();
        var state = DebugService.Network.IsSkipFetchNtp ? MaintenanceState.OutOfDate : await MeasureOffsetAsync();
        return DebugService.Network.IsForceMaintenanceNow ? MaintenanceState.OnMaintenance : state;
    }

    /// <summary>For callers that show the loading overlay themselves, or none.</summary>
    public static async Task<MaintenanceState> CheckMaintenanceWithoutLoadingAsync(CancellationToken cancellationToken = default)
    {
        var state = await IsMaintenanceNow();
        cancellationToken.ThrowIfCancellationRequested();
        if (state == MaintenanceState.OnMaintenance)
        {
            await ShowMaintenancePop(cancellationToken);
        }

        return state;
    }

    public static async Task<MaintenanceState> CheckMaintenanceWithLoading(CancellationToken cancellationToken = default)
    {
        await MainThread.Switch(cancellationToken);
        return await CommonLoading.I.WhileAsync(() => CheckMaintenanceWithoutLoadingAsync(cancellationToken));
    }

    /// <summary>Tells the player about the maintenance, and ends when the notice is closed. One notice serves all that ask.</summary>
    public static async Task ShowMaintenancePop(CancellationToken cancellationToken = default)
    {
        await MainThread.Switch(cancellationToken);
        _notice.Value ??= PopupCommon.Show(GlobalWord.MaintenanceTitle, GlobalWord.MaintenanceContent, "閉じる", null);
        await CommonLoading.I.GiveWayToAsync(_notice.Value, cancellationToken);
    }

    private static async Task<MaintenanceState> MeasureOffsetAsync()
    {
        var (unixTime, state) = await GetServerTimeAsync();
        if (state == MaintenanceState.OutOfDate)
        {
            // The zone's offset is the same on both sides, so the clocks can be compared in UTC.
            DiffTimeFromServer = unixTime - MWUtil.Time.GetUnixTime(WallClock.UtcNow.UtcDateTime);

            // A match keeps the time that it began with, also when the server's own clock is set.
            if (_zeroUptimeAt is null || !(Multiplayer.InRoom || SceneType.Ingame.IsNow()))
            {
                _zeroUptimeAt = MWUtil.Time.GetDateTime(unixTime) - WallClock.Uptime;
            }
        }

        return state;
    }
}
