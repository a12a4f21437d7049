namespace Torvane0.Core;

/// <summary>What the application does as a whole: pausing, resuming and reloading its master data.</summary>
public static partial class MWGameManager
{
    /// <summary>Gets the new state after the pause handling has run.</summary>
    public static Subject<bool> PauseSubject { get; } = new();

    public static bool IsNetworkEnable => Device.IsNetworkReachable;

    public static void OnApplicationPause(bool isPause)
    {
        if (isPause)
        {
            EnterBackground();
        }
        else
        {
            LocalPushNotification.AllClear();
            NTPClient.CheckMaintenanceWithoutLoadingAsync().Forget();
        }

        PauseSubject.OnNext(isPause);
    }

    /// <summary>Goes back to the loading scene and fetches newer master files. When a download fails, the old tables stay in use.</summary>
    public static Task FetchMasterDatas() => ReportFailureAsync(ReloadMasterDatasAsync());

    /// <summary>The loading screen waits for the readiness gate, so the player must be told when a failure leaves it closed.</summary>
    internal static async Task ReportFailureAsync(Task loading)
    {
        try
        {
            await loading;
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Debug.LogException(exception);

            // Start-up may fail before launch has registered the handler.
            await GlobalEventDispatcher.InvokeAfterInit(DispatchEventType.ShowPopupDownloadFailed, CancellationToken.None);
        }
    }

    private static void EnterBackground()
    {
        NTPClient.IsFixedDiffTime = false;
        if (!PlayerDatas.HasInit)
        {
            return;
        }

        if (MainTutorialPhase.CompletedMainTutorial.HasCompleted())
        {
            PlayerDatas.SaveAllDataAsync().Forget();
        }

        NotiService.SetNoti(null);
        if (PlayerDatas.PlayerEntity.BattleJoinCount == 1)
        {
            AnaLogType.Leave_After_First_Ingame.LogEventOnce("1");
        }
    }

    private static async Task ReloadMasterDatasAsync()
    {
        MasterDatas.IsInited = false;
        MasterDatas.InitReady();
        SceneType.Loading.Load();
        if (await MasterDatas.FetchVersionMaster() && await MasterDatas.CheckAndDownloadMasterDatas())
        {
            await MasterDatas.InitAsync();
            RecordOfferedVersions();
        }

        MasterDatas.IsInited = true;
    }

    private static void RecordOfferedVersions()
    {
        if (MasterDatas.TmpUpdateMasterVersions is [var game1, var game2, var game3, var game4])
        {
            var player = PlayerDatas.PlayerEntity;
            (player.Game1Version, player.Game2Version, player.Game3Version, player.Game4Version) = (game1, game2, game3, game4);
        }

        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
    }
}
