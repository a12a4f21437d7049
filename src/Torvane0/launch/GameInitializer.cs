namespace Torvane0.Core;

/// <summary>
/// The game's entry point, and the start-up sequence that ends with the readiness gate <see cref="MasterDatas.IsInited"/>.
/// </summary>
public static partial class GameInitializer
{
    /// <summary>Called once per process, after the first scene has loaded.</summary>
    public static void InitOnLaunch()
    {
        ApplicationExtension.PersistentDataPath = App.DataPath;
        MWUtil.Time.Init();

        // Its first step waits a frame for the key file, so everything below is in place before it can raise an event.
        InitAsync().Forget();

        ApplicationBackgroundObserver.Init();
        ApplicationBackgroundObserver.ChangedBackgroundStatus += OnChangedBackgroundStatus;
        UnityUIComponentExtensions.OnPlaySE = _ => ButtonExtension.PlayTapSound();
        if (ApplicationExtension.CanShowDebugTools && !DebugService.Test.IsEditNow)
        {
            Node.Create<DebugConsole>().PanelVisibilityChanged += OutgameScreenManager.OnDebugConsoleVisibilityChanged;
        }

        TenjinController.ConnectTenjin();
        FirebaseInitializer.Activate();
        DebugService.Init();
        RewardThumbnailEventInitializer.Init();
        Log.IsVerbose = ApplicationExtension.IsEditor || !ApplicationExtension.IsPrd;
        InitDispatchEvents();
    }

    public static Task InitAsync() => MWGameManager.ReportFailureAsync(RunStartUpAsync());

    private static async Task RunStartUpAsync()
    {
        await CommonService.InitAsync();
        MasterDatas.InitRemoteLoadPath();
        if (ApplicationExtension.IsAndroid)
        {
            await DBDataLoader.CopyDataFile();
        }

        await PlayerDatas.Init();
        if (!PlayerDatas.HasInit)
        {
            PopupCommon.Show(PlayerDatas.InitErrorTitle, PlayerDatas.InitErrorText, "", "OK", App.Quit, null);
            return;
        }

        SaveFileRepair.RebuildIfDamaged();

        // The downloads report their own failures; start-up then goes on with the tables that the database holds.
        await MasterDatas.FetchVersionMaster();
        if (await PopupCommon.ShowAlertForceUpdateAppIfNeeded())
        {
            SceneType.Loading.Load();
            return;
        }

        await MasterDatas.CheckAndDownloadMasterDatas();
        await DBDataLoader.OnLaunchProcessCompleted();
        PhotonService.Init();
        if (Texture.WillBeDrawn)
        {
            CodeWarmer.Start();
        }

        AttackAdSkipService.I?.InitAsync().Forget();
    }

    private static void OnChangedBackgroundStatus(bool isBackground)
    {
        MWGameManager.OnApplicationPause(isBackground);
        TenjinController.OnApplicationPause(isBackground);
    }
}
