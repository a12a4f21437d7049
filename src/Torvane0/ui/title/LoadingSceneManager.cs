namespace Torvane0.Outgame;

/// <summary>The first scene. Its screens are all there from the start, and one shows at a time.</summary>
[Scene(nameof(SceneType.Loading), BuiltIn = true)]
public sealed class LoadingSceneManager : IntervalUpdateMonoBehaviour
{
    private List<OutgameBaseScreen> _screens = [];

    /// <summary>Null while another scene is loaded.</summary>
    public static LoadingSceneManager? Instance { get; private set; }

    public void TransitionTo<T>() where T : OutgameBaseScreen => _screens.ForEach(screen => screen.SetActive(screen is T));

    protected override Node Layout() =>
        Canvas.Create("Canvas", children: [Node.Create<LoadingScreen>(), Node.Create<TopScreen>().Hidden()]);

    protected override void OnCreate()
    {
        Instance = this;

        // Whoever was in a lobby gives up his seat.
        Multiplayer.Disconnect();
        if (ApplicationExtension.CanShowDebugTools)
            PrefabsType.LoadingDebug.InstantiateThis();
        _screens = GetComponentsInChildren<OutgameBaseScreen>(includeInactive: true);
        _onTimerFrameEvent = () =>
        {
            AdService.HideHeaderBanner();
            AdService.HideFooterBanner();
        };
    }

    protected override void OnDestroy() => Instance = null;
}
