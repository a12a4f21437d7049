namespace Torvane0.Ingame;

/// <summary>Follows the player from above; once they are out of play, it is dragged and pinched freely within the map.</summary>
public abstract class TopDownCamera : Component
{
    public const float NarrowestView = 80;
    public const float WidestView = 150;
    private const float FollowShare = 0.1f;
    private const float BossScroll = 0.02f;
    private const float DeadZone = 20;
    private const float SpeedInWatchMode = 4;
    private const float ZoomSpeed = 0.5f;

    /// <summary>The lens hangs over a cell's centre, and a boss stage is laid out round the world's origin.</summary>
    private static readonly Vector2 BossStageStart = new(-0.5f);

    private Vector2 _bottomLeft;
    private Vector2 _topRight;
    private Vector2? _startTouchPos;
    private Vector2? _startCameraPos;
    private bool _hasFoundPlayer;

    protected abstract Lens Lens { get; set; }

    protected virtual Vector2 FollowOffset => Vector2.Zero;

    /// <summary>Takes the limits of the free camera from the map's corner markers.</summary>
    public void Init(IEnumerable<BarrierVertGrid> grids)
    {
        foreach (var grid in grids)
        {
            if (grid.VertDir == VertDir.TopRight)
                _topRight = grid.Node.LocalPosition.XY;
            else
                _bottomLeft = grid.Node.LocalPosition.XY;
        }
    }

    protected virtual bool IsOutOfPlay(PlayerChara me) => me.IsDead || me.IsDravikFiveEscaped;

    // It starts on the player, at the start and after a 3D view, rather than sweeping over the map to them.
    protected override void OnEnable() => _hasFoundPlayer = false;

    protected override void OnLateUpdate()
    {
        var me = ThisMatch.Me;
        if (me is not null && !_hasFoundPlayer)
            (Node.AnchoredPosition, _hasFoundPlayer) = (ThisMatch.IsBoss ? BossStageStart : me.AnchoredPosition + FollowOffset, true);

        if (ThisMatch.Field is null || (me is { IsDead: true } && !IngameCharaService.IsWatchModeNow))
            return;

        if (ThisMatch.IsBoss)
            ScrollDown();
        else if (me is not null && IsOutOfPlay(me))
            MoveFreely();
        else if (me is not null)
            Node.AnchoredPosition = Vector2.Lerp(Node.AnchoredPosition, me.AnchoredPosition + FollowOffset, me.IsWarpNow ? 1 : FollowShare);
    }

    private void ScrollDown()
    {
        if (IngameService.HasCompletedCountDown && !IngameService.IsResultShown)
            Node.AnchoredPosition -= Vector2.UnitY * BossScroll;
    }

    private void MoveFreely()
    {
        if (Input.TouchCount > 1)
            Pinch(Input.GetTouch(0), Input.GetTouch(1));
        else if (Input.IsPointerHeld)
            Drag(Input.PointerPosition);
        else
            _startTouchPos = _startCameraPos = null;
    }

    private void Pinch(Touch a, Touch b)
    {
        var change = ZoomSpeed * (Vector2.Distance(a.Position - a.Delta, b.Position - b.Delta) - Vector2.Distance(a.Position, b.Position));
        Lens = Lens.IsOrthographic
            ? Lens with { OrthographicSize = Math.Max(Lens.OrthographicSize + change, 0.1f) }
            : Lens with { FieldOfView = Math.Clamp(Lens.FieldOfView + change, NarrowestView, WidestView) };
    }

    private void Drag(Vector2 pointer)
    {
        var pull = (_startTouchPos ??= pointer) - pointer;
        if (pull.Length() < DeadZone)
            return;

        var target = (_startCameraPos ??= Node.AnchoredPosition) + pull / Lens.FieldOfView * SpeedInWatchMode;
        Node.AnchoredPosition = Vector2.Max(Vector2.Min(target, _topRight), _bottomLeft);
    }
}
