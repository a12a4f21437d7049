/*
 * Runs the title: OnStart wires the buttons and hands Present to the master data, and Present
 * fills in whatever depends on that data or on the player. Taps and the autopilot both go through
 * StartOnce, which locks the start button around OnTapBtnStartAsync. That method checks for
 * maintenance, resets the game mode and picks the next scene.
 */
namespace Torvane0.Outgame;

/// <summary>The title. Its start button leads to the download when one is due, else to the out-game.</summary>
public sealed partial class TopScreen : OutgameBaseScreen
{
    /// <summary>
    /// Has no guard of its own against a second call; StartOnce provides it.
    /// </summary>
    public async Task OnTapBtnStartAsync(CancellationToken cancellationToken = default)
    {
        await MainThread.Switch(cancellationToken);
        await NotiService.SetIsSubscribeAsync(PlayerDatas.PlayerEntity.EnableNoti, cancellationToken);
        // OutOfDate is the one state that lets the start go on. Any other leaves the player on the
        // title, where StartOnce unlocks the button again.
        if (await NTPClient.CheckMaintenanceWithLoading(cancellationToken) != MaintenanceState.OutOfDate)
            return;

        // The practice match during a download is a plain one, whatever was chosen before the cache was cleared.
        IngameService.SetGameMode(VorgelGameMode.Vs100);
        IngameService.CurOfflineMapType = OfflineMapType.None;
        TowerService.SelectedTower = null;
        (MWResourceCommon.OpenInstalled() ? SceneType.Outgame : SceneType.ResourceDL).Load();
    }

    /// <summary>
    /// Shows nothing unless the device is deprecated and both words exist, so removing either word
    /// from the master data turns the warning off.
    /// </summary>
    public void WarnIfUseDeprecatedDeviceIOS()
    {
        var title = MasterDatas.GetWord("warning_deprecated_device_title", null);
        var content = MasterDatas.GetWord("warning_deprecated_device_content", null);
        if (MasterDatas.IsDeprecatedIOSDevice() && !string.IsNullOrEmpty(title) && !string.IsNullOrEmpty(content))
            PopupCommon.ShowAlertPop(title, content);
    }

    protected override void OnStart()
    {
        base.OnStart();
        _btnStart.OnClick.RefreshListenerWithSE(() => StartOnce().Forget());
        _btnMenu.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupTitleConfig>());
        _btnVorgel1.OnClick.RefreshListenerWithSE(() => OpenLink(MasterDatas.GetWordByPlatForm("url_blue1"), AnaLogType.EventTapBlue1));
        _btnVorgel2.OnClick.RefreshListenerWithSE(() => OpenLink(MasterDatas.GetWordByPlatForm("url_blue2"), AnaLogType.EventTapBlue2));
        _btnVorgel3.OnClick.RefreshListenerWithSE(() => OpenLink(MasterDatas.GetWordByPlatForm("url_blue3"), AnaLogType.EventTapBlue3));
        MWGameManager.PauseSubject.Where(isPause => isPause).Subscribe(_ => LogLeaving()).AddTo(this);

        // The with expression makes a changed copy, which has to be assigned back to Value.
        var attackFlags = AttackFlagService.I.Data;
        attackFlags.Value = attackFlags.Value with { IsNow = false };
        // Present needs banners, unlocks and other master data, so it isn't called directly here.
        MasterDatas.OnMasterInited(this, Present);
        AnalyticsService.SendLaunchAppLogEvent();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _btnStart.Interactable = true;
        if (DebugService.AutoPilot.IsNow)
            StartOnce().Forget();
        WarnIfUseDeprecatedDeviceIOS();
    }

    private static void OpenLink(string url, AnaLogType logType)
    {
        Device.OpenUrl(url);
        logType.LogEvent();
    }

    /// <summary>
    /// HasInit is tested first because a pause can come before there is a player to read. Only
    /// players who have joined no battle are logged.
    /// </summary>
    private static void LogLeaving()
    {
        if (PlayerDatas.HasInit && PlayerDatas.PlayerEntity.BattleJoinCount < 1)
            AnaLogType.Leave_On_First_Top.LogEvent();
    }

    /// <summary>
    /// Outside production the environment follows the version, and the resource version stands on a
    /// second line.
    /// </summary>
    private static string VersionText() => ApplicationExtension.IsPrd
        ? $"Ver: {CommonService.CurrentAppVersion}"
        : $"Ver: {CommonService.CurrentAppVersion} {MasterDatas.Environment}\nRDLVer: {PlayerDatas.PlayerEntity.CurrentResourceVersion}";

    /// <summary>What was under way when the game came back here is over.</summary>
    private static void ForgetBrokenOffPlay()
    {
        GachaService.GachaResultMode = GachaResultMode.Normal;
        var attackFlags = AttackFlagService.I.Data;
        // Already on the main dungeon, so there is nothing to write and no reload to announce.
        // Otherwise the flag is changed before the event, so that listeners find the new id.
        if (attackFlags.Value.CurrentDungeonId == AttackDungeonEntity.MainId)
            return;
        attackFlags.Value = attackFlags.Value with { CurrentDungeonId = AttackDungeonEntity.MainId };
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
    }

    /// <summary>A second tap during the check would load the next scene twice.</summary>
    private async Task StartOnce()
    {
        _btnStart.Interactable = false;
        try
        {
            await OnTapBtnStartAsync(Lifetime);
        }
        finally
        {
            // Runs after a refusal, an exception or a cancellation too, so the button can't stay
            // locked.
            _btnStart.Interactable = true;
        }
    }

    private void Present()
    {
        ForgetBrokenOffPlay();
        var player = PlayerDatas.PlayerEntity;
        AnalyticsService.InitializeGameAnalytics();
        AnalyticsService.SetAnalyticsUserId(player.OldPlayerId);
        if (player.BattleJoinCount < 1)
            AnaLogType.arrival_On_First_Top.LogEventOnce("1");

        _labelPlayerId.Text = $"ID: {player.OldPlayerId}";
        _labelVersion.Text = VersionText();

        // Dot mode hides the start label, though not the start button, and switches both the music
        // and the movie.
        var isDotMode = MasterDatas.IsUnlockDotMode();
        _labelStart.SetActive(!isDotMode);
        PlayerDatas.ReloadAudioVolume();
        GAM.I?.PlayBGMAsync("bgm_home", isDotMode ? BgmType.Bit8 : BgmType.Main, Lifetime).Forget();
        PlayVideo(isDotMode ? "TopTitleApril" : "TopPage");
        ShowBanner(MasterDatas.GetActiveTopBannerRandom());
    }

    /// <summary>
    /// The name must match a template path in TitleMovies. If nothing loads, the holder stays
    /// empty.
    /// </summary>
    private void PlayVideo(string video) =>
        MWResourceLoad.Load<Template>(ResourcesData.Movie + video, AssetLoadType.Builtin)?.Instantiate(_videoPlayer);
}
