/*
 * Starts the match display and keeps it current. OnCreate publishes Instance, registers the
 * events, sets the periodic refresh and starts InitAsync without waiting for it. InitAsync holds
 * the canvas back until the master data and the field exist, then runs the Init methods of the
 * other parts and raises IsInited, on which ShowCountDown waits. Until then the field or the local
 * player may be missing, so the refresh methods check for them.
 */
namespace Torvane0.Ingame;

/// <summary>The display of a match, and the one way to it for the match flow, the field and the gimmicks.</summary>
public sealed partial class CanvasController : IntervalUpdateMonoBehaviour
{
    private static readonly SceneRef<CanvasController> Live = new();

    /// <summary>
    /// Kept after the check has ended; whether it is alive, not whether it is null, tells if one is
    /// running.
    /// </summary>
    private SkillCheck? _skillCheck;

    /// <summary>
    /// Null while no canvas stands, so callers have to allow for that.
    /// </summary>
    public static CanvasController? Instance { get => Live.Value; private set => Live.Value = value; }

    /// <summary>True once the widgets of the mode stand.</summary>
    public bool IsInited { get; private set; }

    /// <summary>A check counts as running while it still shows its result.</summary>
    public bool IsSkillCheckNow => _skillCheck.IsAlive;

    public void SetWarpBgActive(bool isVisible) => warpBg.SetActive(isVisible);

    public void SetActiveSelectTreasureUI(bool isActive) => _treasureHint?.SetActive(isActive);

    /// <summary>Null while another check shows.</summary>
    public SkillCheck? ShowSkillCheck(Action? onSuccess, Action? onFailed)
    {
        if (IsSkillCheckNow)
            return null;

        // Put in the layer above the header and the commands. The result is also null if the
        // prefab yields no check.
        _skillCheck = PrefabsType.SkillCheck.InstantiateThis<SkillCheck>(NotSafeAreaBack);
        _skillCheck?.OnSuccess = onSuccess;
        _skillCheck?.OnFailed = onFailed;
        return _skillCheck;
    }

    protected override void OnCreate()
    {
        Instance = this;
        // Looks Instance up at each call and does not capture this canvas. Without a canvas the
        // answer is true, as if a check were running.
        Valve.OnValidateSkillCheckNow = static () => Instance?.IsSkillCheckNow ?? true;
        // Only the starting state: once the local player exists, OnUpdate sets it on each update.
        SetWarpBgActive(ThisMatch.MapType == OfflineMapType.TowerNormal);
        RegisterEvents();
        _onTimerFrameEvent = () =>
        {
            RefreshHeader();
            RefreshWeekdayTreasureIfNeeded();
            RefreshWolfUIsIfNeeded();
        };
        // Tied to Lifetime, so the wait is given up when the canvas goes.
        InitAsync(Lifetime).Forget();
    }

    protected override void OnUpdate()
    {
        if (ThisMatch.Me is { } me)
            SetWarpBgActive(me.IsWarpNow && !me.IsRiding);
    }

    // Watching draws popups in the canvas's space, and they outlive the match.
    protected override void OnDestroy() => Scene.Find<PopupCanvas>()?.CurRenderMode = DrawSpace.Overlay;

    /// <summary>
    /// Arguments come by position and are cast here, so senders must keep their order and types:
    /// the target or text first, then a callback that may be null.
    /// </summary>
    private void RegisterEvents()
    {
        On(DispatchEventType.AddInfectionTimer, args => AddInfectionTimer((PlayerChara)args[0]!));
        On(DispatchEventType.AddEffectAppearVirusBox, args => AddEffectAppearVirusBox((Component)args[0]!, (Action?)args[1]));
        On(DispatchEventType.AddEffectExplosion, args => AddEffectExplosion((Component)args[0]!, (Action?)args[1]));
        On(DispatchEventType.ShowIngameNotification, args => ShowPopupNotification((string)args[0]!));
        On(DispatchEventType.AddGimmickGauge, args => AddFloating(PrefabsType.PlayerCharaGimmickGauge, (PlayerChara)args[0]!));
        On(DispatchEventType.RefreshCharaName, _ => RefreshCharaNames());

        void On(DispatchEventType type, Action<object?[]> handler) => GlobalEventDispatcher.RegisterFor(this, type, handler);
    }

    private async Task InitAsync(CancellationToken token)
    {
        // Inactive during the wait, so the unfilled read-outs do not show.
        SetActive(false);
        await Wait.Until(() => MasterDatas.IsInited && ThisMatch.Field is not null, token);
        SetActive(true);

        InitGimmickUIs(ThisMatch.Field!);
        InitAtt();
        InitTower();
        InitDravikFive();
        InitRace();
        InitGatiSearch();
        InitLeftUpperUIs();
        InitLeftLowerUIs();
        // Raised last, so whoever waits for it finds the widgets of the mode in place.
        IsInited = true;
    }
}
