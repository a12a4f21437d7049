/*
 * Holds what a long tap needs, namely its length, text and callbacks, and keeps the object's
 * sprites in step with the view. OnCreate gathers the child renderers, and the visibility, sorting
 * and 3D methods all work on that array. OnUpdate refreshes visibility and sort order on every
 * second call, while RefreshFor3D poses the sprites through the three overridable hooks for
 * position, scale and rotation. RPC is the way out to other players.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Anything on the grid that moves, or that a player works by holding a tap. Overrides of its hooks call the base first.</summary>
public class LongTapObject : BasePhotonObject
{
    private const float ScreenMargin = 0.1f;

    /// <summary>The cells of an object that blocks nothing for now.</summary>
    protected static readonly GridCell[] _dummyGridArray = [];

    protected SpriteRenderer[] _spriteRenderers = [];

    /// <summary>While valid, its row decides the sort order in place of the current cell's.</summary>
    protected GridCell _sortingTargetGrid;

    private bool _isInScreen;

    public HumanOrBlue Team { get; set; }
    public bool IsHumanTeam => Team == HumanOrBlue.Human;
    public bool IsBlueTeam => Team == HumanOrBlue.Blue;
    /// <summary>
    /// Looked up on first use and then kept. A null result is not kept, so the next read tries
    /// again.
    /// </summary>
    public NetworkView? MyPhotonView => field ??= this.IsAlive ? GetComponent<NetworkView>() : null;

    public bool IsShowProgress { get; set; } = true;
    public float ProgressMaxValue { get; set; } = 100;
    public string ProgressText { get; set; } = "作業中";
    public Action<PlayerChara>? OnStartCB { get; set; }
    public Action<PlayerChara, float>? OnUpdateCB { get; set; }
    public Action<PlayerChara>? OnCancelCB { get; set; }
    public Action<PlayerChara>? OnCompleteCB { get; set; }

    public bool IsVisible { get; set; } = true;
    public int SortingOrder { get; protected set; }

    /// <summary>
    /// Gives 0 while there is no field.
    /// </summary>
    public int SortingOrderByCurrentGrid => Field?.CalcSortOrder(_sortingTargetGrid.IsValid ? _sortingTargetGrid.Y : CurGrid.Y) ?? 0;

    /// <summary>Flips every frame, from a random start, so that half of the field's objects refresh in each.</summary>
    public bool IsSkipRefreshVisible { get; set; }

    private protected static GridController? Field => ThisMatch.Field;

    /// <summary>
    /// The view runs from 0 to 1 and is widened to -0.1 to 1.1. Without a camera nothing matches
    /// and the answer is false; in 3D everything counts as on screen.
    /// </summary>
    public static bool IsInScreen(Vector2 target)
    {
        if (Mode3DService.Instance is { IsNow: true })
            return true;

        return CommonService.CameraMain?.WorldToViewport(target.WithZ(0)) is
        {
            X: >= -ScreenMargin and <= 1 + ScreenMargin,
            Y: >= -ScreenMargin and <= 1 + ScreenMargin,
        };
    }

    /// <summary>
    /// Answers from the last RefreshIsInScreen, not from the present position.
    /// </summary>
    public bool IsInScreen() => _isInScreen;

    public void RefreshIsInScreen() => _isInScreen = IsInScreen(AnchoredPosition);

    /// <summary>Offline nothing is delivered, not even here, so every sender applies the effect to its own copy.</summary>
    public void RPC(string methodName, CallTarget target, params object?[] parameters)
    {
        // Simulates lost calls: a rate of 30 drops the call when the number drawn is below 30, and
        // a rate of 0 drops none.
        var dropRate = DebugService.Photon.RateCannotSendRPC;
        if (dropRate > 0 && dropRate > Rng.Range(0, 100))
            return;

        if (Multiplayer.IsConnected && !Multiplayer.IsOffline)
            MyPhotonView?.Call(methodName, target, parameters);
    }

    public virtual bool IsExists(GridCell target) => target.IsInGrids(CurGrids);

    /// <summary>Whether a character standing at <paramref name="g"/>, and facing its way, may start a long tap here.</summary>
    public virtual bool IsAbleToStartProgress(GridCell g) => IsExists(g.GetNextGrid(g.Direction));

    public virtual int RefreshSortOrder() => RefreshSortOrder(SortingOrderByCurrentGrid);

    public virtual int RefreshSortOrder(int sortingOrder) => RefreshSortOrder(sortingOrder, isForce: false);

    /// <summary>
    /// A hidden object is skipped unless forced: it returns 0 and keeps its old order, which the
    /// first refresh after it reappears puts right.
    /// </summary>
    public virtual int RefreshSortOrder(int sortingOrder, bool isForce)
    {
        if (!this.IsAlive || !(IsVisible || isForce))
            return 0;

        if (sortingOrder != SortingOrder)
        {
            SortingOrder = sortingOrder;
            foreach (var renderer in _spriteRenderers)
                renderer.SortingOrder = sortingOrder;
        }

        return sortingOrder;
    }

    /// <summary>
    /// Off screen always hides. On screen the active roof decides, and without a field the
    /// renderers stay as they are.
    /// </summary>
    public virtual void RefreshRendererActive()
    {
        RefreshIsInScreen();
        if (!_isInScreen)
            SetRendererActive(false);
        else if (Field is { } field)
            SetRendererActive(!field.IsUnderTheActiveRoof(CurGrid));
    }

    /// <summary>Returns whether anything changed.</summary>
    public virtual bool SetRendererActive(bool isActive)
    {
        // The first renderer speaks for all of them, so they must be switched together. Without
        // renderers IsVisible is never touched here.
        if (!this.IsAlive || _spriteRenderers is not [var first, ..] || first.Enabled == isActive)
            return false;

        IsVisible = isActive;
        foreach (var renderer in _spriteRenderers)
            renderer.Enabled = isActive;
        return true;
    }

    public virtual void RefreshFor3D(bool isOn)
    {
        foreach (var renderer in _spriteRenderers)
        {
            // A picture may have been destroyed since OnCreate gathered the array.
            if (renderer.IsAlive)
                Pose(renderer.Node, isOn);
        }
    }

    public virtual Vector3 LocalPositionFor3D(bool isOn) => new(0.5f, 0.5f, 0);

    public virtual Vector3 LocalRotationFor3D(bool isOn) => UprightRotation(isOn);

    /// <summary>
    /// Tilts about X in 3D only; in the flat view, or without the 3D service, there is no turn.
    /// </summary>
    public static Vector3 UprightRotation(bool is3D) =>
        is3D && Mode3DService.Instance is { } view ? new(-view.TPSCameraParameters.ObjectRotationY, 0, 0) : Vector3.Zero;

    /// <summary>
    /// Only the height changes, and it follows the way the player's own character faces, not this
    /// object. Without a living character the scale stays at one.
    /// </summary>
    public virtual Vector3 LocalScaleFor3D(bool isOn)
    {
        if (!isOn || Field?.MyChara is not { IsAlive: true } me || Mode3DService.Instance is not { } view)
            return Vector3.One;

        var height = me.CurGrid.Direction switch
        {
            Direction.Up => view.TPSCameraParameters.ObjectScaleY_Up,
            Direction.Left or Direction.Right => view.TPSCameraParameters.ObjectScaleY_Left_Right,
            _ => view.TPSCameraParameters.ObjectScaleY_Down,
        };
        return new(1, height, 1);
    }

    protected void Pose(Node picture, bool is3D)
    {
        picture.LocalPosition = LocalPositionFor3D(is3D);
        picture.LocalScale = LocalScaleFor3D(is3D);
        picture.LocalRotation = LocalRotationFor3D(is3D);
    }

    protected override void OnCreate()
    {
        IsSkipRefreshVisible = Rng.Range(0, 2) == 0;
        // Inactive children are included, so they are sorted and switched too. Renderers added
        // later are missed unless the array is refilled.
        _spriteRenderers = [.. GetComponentsInChildren<SpriteRenderer>(includeInactive: true)];
    }

    protected override void OnUpdate()
    {
        // The flip comes before the test, so an object that starts at false refreshes in its first
        // update and one that starts at true in its second.
        IsSkipRefreshVisible = !IsSkipRefreshVisible;
        if (!IsSkipRefreshVisible)
            return;

        // Visibility goes first because RefreshSortOrder skips hidden objects; one that has just
        // come into view thus gets its order in the same frame.
        RefreshRendererActive();
        RefreshSortOrder();
    }
}
