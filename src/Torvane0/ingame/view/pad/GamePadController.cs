namespace Torvane0.Ingame;

/// <summary>The touch surface of a match. A drag puts a four-way pad under the finger; a press is passed on as a tap.</summary>
public sealed class GamePadController : BaseRefresher
{
    private const float DeadZone = 16;
    private const float FollowDistance = 32;
    private const float FollowSpeed = 200;

    private PointerTrigger _trigger = null!;
    private GamePadAnimator? _padAnimator;

    // From the middle of the screen.
    private Vector2 _axisPos;
    private Vector2 _touchPos;

    public Direction CurDirection { get; private set; }
    public Action<PointerEvent>? OnPointerDown { get; set; }
    public Action<PointerEvent>? OnPointerUp { get; set; }

    private static PlayerChara? MyChara => ThisMatch.Me;

    // Also while he lies there, so that he runs on once he is up again.
    private static bool CanSteer =>
        !IngameService.IsResultShown || (MyChara is { IsDead: false } && IngameService.CurOfflineMapType.IsExBoss());

    /// <summary>The direction of a finger this far from the pad's centre. A tie goes to the vertical.</summary>
    public static Direction DirectionOf(Vector2 offset) => (Math.Abs(offset.X), Math.Abs(offset.Y)) switch
    {
        var (x, y) when x + y < DeadZone => Direction.None,
        var (x, y) when x > y => offset.X > 0 ? Direction.Right : Direction.Left,
        _ => offset.Y > 0 ? Direction.Up : Direction.Down,
    };

    public override void Refresh() => SetActive(!IngameCharaService.IsWatchModeNow);

    protected override Node Layout() => FullScreen()
        .Named("Pad")
        .With(new Image { Color = Color.Clear, RaycastTarget = true })
        .With(_trigger = new PointerTrigger())
        .With(new KeyboardPad());

    protected override void OnCreate()
    {
        _trigger.BeginDrag.AddListener(OnBeginDrag);
        _trigger.Drag.AddListener(OnDrag);
        _trigger.EndDrag.AddListener(_ => Release());
        _trigger.Down.AddListener(OnPress);
        _trigger.Up.AddListener(pointer => OnPointerUp?.Invoke(pointer));
        _padAnimator = PrefabsType.game_controller.InstantiateThis<GamePadAnimator>(Node, AssetLoadType.Builtin);
    }

    protected override void OnDisable() => Release();

    protected override void OnUpdate()
    {
        if (_padAnimator is not { IsActive: true })
            return;

        CurDirection = DirectionOf(_touchPos - _axisPos);
        _padAnimator.Point(CurDirection);
    }

    private void OnPress(PointerEvent pointer)
    {
        // The Space that led into the locker, pressed anew because an arrow key was let go.
        if (MyChara is { IsHiddenInBox: true } && Input.Steering == Vector2.Zero
            && Input.IsKeyHeld(Key.Space) && !Input.KeyWentDown(Key.Space))
        {
            return;
        }

        // An arrow key only steers, or walking away from a locker would enter it. From inside one, any press leads out.
        if (CanSteer && (Input.Steering == Vector2.Zero || Input.IsKeyHeld(Key.Space) || MyChara is { IsHiddenInBox: true }))
            OnPointerDown?.Invoke(pointer);
    }

    private void OnBeginDrag(PointerEvent pointer)
    {
        if (!CanSteer)
            return;

        // Centred on the press, so that a quick flick or a key steers from its very first frame.
        (_axisPos, _touchPos) = (pointer.PressPosition - Screen.Size / 2, pointer.Position - Screen.Size / 2);
        _padAnimator?.UpdatePosition(_axisPos);
        _padAnimator?.Show();
    }

    private void OnDrag(PointerEvent pointer)
    {
        _touchPos = pointer.Position - Screen.Size / 2;
        if (_padAnimator?.GetPosition() is not { } centre || Vector2.Distance(centre, _touchPos) < FollowDistance)
            return;

        _padAnimator.UpdatePosition(centre + (_touchPos - centre).Normalized * FollowSpeed * Time.Delta);
        _axisPos = centre;
    }

    private void Release()
    {
        CurDirection = Direction.None;
        _padAnimator.IfAlive()?.Hide();
    }
}
