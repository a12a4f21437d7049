namespace Torvane0.UI;

/// <summary>A screen outside a match. While active it has the connection's callbacks. Overrides of its hooks call the base.</summary>
public abstract partial class OutgameBaseScreen : IntervalUpdateMonoBehaviour
{
    private const int PlayerDataTimeout = 35;

    /// <summary>All are cancelled each time the screen becomes inactive, as <see cref="Component.WhileActive"/> is.</summary>
    protected readonly List<CancellationTokenSource> _cancellationTokenSources = [];

    private readonly List<Action> _onEnableIfInitedDBCBs = [];

    public bool HasFinishedStart { get; private set; }

    /// <summary>
    /// Nothing is open and nothing is under way, so a popup may come by itself. Matchmaking goes from a closing popup to the overlay, and
    /// would lose its handlers if something else left the screen.
    /// </summary>
    public static bool IsFree =>
        !PM.I.HasPopup && !CommonLoading.I.IsShown && !Scene.IsLeaving && Scene.Find<Outgame.HomeEggAnimator>() is null;

    public static bool IsExistsEventPopNow() => PM.I.Node.Children.Any(popup => popup.GetComponent<IPopupSeasonNotice>() is not null);

    /// <summary>Runs the action at every activation, once the player's data is loaded.</summary>
    public void AddOnEnableIfInitedDBCB(Action action) => _onEnableIfInitedDBCBs.Add(action);

    protected override void OnEnable()
    {
        base.OnEnable();
        InitPhotonEvent();
        SetUpAsync().Forget();
    }

    protected override void OnStart() => HasFinishedStart = true;

    protected override void OnDisable()
    {
        base.OnDisable();
        _cancellationTokenSources.ForEach(source => source.Cancel());
    }

    private async Task SetUpAsync()
    {
        var hasTimedOut = await UniTaskExtension.WaitUntil(() => PlayerDatas.HasInit, WaitUntilType.OnEnableIfInitedDB, PlayerDataTimeout);
        if (!hasTimedOut && this.IsAlive)
            _onEnableIfInitedDBCBs.ForEach(action => action());
    }
}
