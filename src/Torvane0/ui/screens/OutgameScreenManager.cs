namespace Torvane0.UI;

/// <summary>The out-game scene: one screen at a time between the header and the footer, and the stack of those that led to it.</summary>
[Scene(nameof(SceneType.Outgame))]
public sealed partial class OutgameScreenManager : IntervalUpdateMonoBehaviour
{
    private const string HomeMusic = "bgm_home";
    private const string AttackMusic = "bgm_attack0";

    private Node _screens = null!;
    private Node _bars = null!;
    private Image _curtain = null!;

    public static OutgameScreenManager? Instance { get => field.IfAlive(); private set; }

    /// <summary>The screen that the scene opens with next time; afterwards it is the home screen again.</summary>
    public static OutgameScreenType InitializedScreenType { get; set; }

    /// <summary>Null without debug tools.</summary>
    public OutgameDebugController? DebugController { get; private set; }

    public static void OnDebugConsoleVisibilityChanged(bool isActive)
    {
        FooterBannerSwitcher.I?.IsBlockFooterBanner = isActive;
        if (isActive)
            AdService.HideHeaderBanner();
    }

    public void RefreshFooterBanner()
    {
        if (FooterBannerSwitcher.I.IsBlockFooterBanner || !CurrentScreenType.CanShowFooterBanner())
            AdService.HideFooterBanner();
        else
            AdService.ShowFooterBanner();
    }

    protected override Node Layout() => new(
        "",
        new Node("Camera").With(new Camera { Background = Theme.Night }),
        Canvas.Create(
                "Canvas",
                DrawSpace.Camera,
                0,
                _screens = FullScreen().Named("Screens"),
                _bars = FullScreen().Named("Bars"),
                _curtain = Blocker(Theme.Night))
            .With(new CanvasSortOrder(CanvasType.OutgameMainContents)));

    protected override void OnCreate()
    {
        Instance = this;
        GridController.ForgetFinished();
        PM.I.CurRenderMode = DrawSpace.Camera;

        if (ApplicationExtension.CanShowDebugTools && !DebugService.Common.InvisibleOutgameDebugMenu)
        {
            DebugController = PrefabsType.OutgameDebug.InstantiateThis<OutgameDebugController>(Node);
            Node.Create<AttackDebugController>();
        }
        if (DebugService.Ad.IsInfiniteInterstitial)
            AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Ready;
        DummyInterstitialAd.ShowInterstitialIfEnableAsync(Lifetime).Forget();
    }

    protected override void OnStart()
    {
        InitializedScreenType.Transition();
        AddBarsAsync().Forget();
        MasterDatas.OnMasterInited(this, () =>
        {
            PlayerDatas.ReloadAudioVolume();
            PlayMusic(HomeMusic, MasterDatas.IsUnlockDotMode() ? BgmType.Bit8 : InitializedScreenType.ToBgmType());
            InitializedScreenType = OutgameScreenType.Home;
        });
        _onTimerFrameEvent = () =>
        {
            AdService.HideHeaderBanner();
            RefreshFooterBanner();
        };
    }

    // The scenes that follow draw on overlays, which would hide the popups.
    protected override void OnDestroy() => Scene.Find<PopupCanvas>()?.CurRenderMode = DrawSpace.Overlay;

    // The whole scene is too much for one frame when the game has just started. By the third the home screen is complete.
    private async Task AddBarsAsync()
    {
        await Wait.Frames(3, Lifetime);
        if (App.HasQuit)
            return;

        _bars.Add(
            Node.Create<OutgameCommonHeader>().Named("Header"),
            Node.Create<AttackHeader>(),
            Node.Create<OutgameCommonFooter>().Named("Footer"));
        _curtain.SetActive(false);
    }

    private void PlayMusic(string name, BgmType type) => GAM.I?.PlayBGMAsync(name, type, Lifetime).Forget();
}
