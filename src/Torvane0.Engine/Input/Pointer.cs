namespace Torvane0.Engine;

/// <summary>One finger: turns its movements into press, click, drag and hover events.</summary>
internal sealed class Pointer
{
    private const float DragThreshold = 10;
    private const float FingerWidth = 32;
    private const double SecondTapSeconds = 0.4;

    private readonly PointerEvent _event = new();
    private readonly SceneRef<Node> _clicked = new();
    private Vector2 _clickPosition;
    private double _clickedAt = -SecondTapSeconds;
    private Node? _hit;
    private Node? _pressed;
    private Node? _dragged;
    private Node? _hovered;
    private Vector2 _stepStart;
    private bool _hasLeftSlop;

    public Vector2 Position => _event.Position;

    public bool IsDown { get; private set; }

    public bool WentDown { get; private set; }

    public bool WentUp { get; private set; }

    public Touch Touch => new(Position, Position - _stepStart, Phase);

    private TouchPhase Phase =>
        WentDown ? TouchPhase.Began : WentUp ? TouchPhase.Ended : Position == _stepStart ? TouchPhase.Stationary : TouchPhase.Moved;

    public void BeginStep() => (WentDown, WentUp, _stepStart) = (false, false, Position);

    public void Press(Vector2 position, Node? hit)
    {
        (IsDown, WentDown, _hasLeftSlop, _hit) = (true, true, false, hit);
        _stepStart = _event.Position = _event.PressPosition = position;
        _event.Delta = Vector2.Zero;
        _pressed = Handlers.Find<IPressHandler>(hit, _event);
        Handlers.Send<IPressHandler>(_pressed, _event, static (handler, pointer) => handler.OnPointerDown(pointer));
    }

    public void Move(Vector2 position)
    {
        if (position == Position)
            return;

        if (IsDown && !_hasLeftSlop && Vector2.Distance(position, _event.PressPosition) >= DragThreshold)
            BeginDrag(position);

        _event.Delta = position - Position;
        _event.Position = position;
        Handlers.Send<IDragHandler>(_dragged, _event, static (handler, pointer) => handler.OnDrag(pointer));
    }

    /// <summary>Lifts the finger over <paramref name="hit"/>; null gives no click.</summary>
    public void Release(Node? hit)
    {
        if (!IsDown)
            return;

        (IsDown, WentUp) = (false, true);
        var clicked = _dragged is null && hit is not null && (Handlers.Find<IPressHandler>(hit, _event) == _pressed || HasShrunkAway())
            ? _pressed
            : null;
        EndPress();
        if (clicked is not null && !IsSecondTap(clicked))
        {
            (_clicked.Value, _clickPosition, _clickedAt) = (clicked, Position, Time.UnscaledNow);
            Handlers.Send<IPressHandler>(clicked, _event, static (handler, pointer) => handler.OnPointerClick(pointer));
        }

        Handlers.Send<IDragHandler>(_dragged, _event, static (handler, pointer) => handler.OnEndDrag(pointer));
        _dragged = _hit = null;
    }

    public void Hover(Node? hit)
    {
        var hovered = Handlers.Find<IHoverHandler>(hit, _event);
        if (hovered != _hovered)
        {
            Handlers.Send<IHoverHandler>(_hovered, _event, static (handler, _) => handler.OnHover(false));
            Handlers.Send<IHoverHandler>(_hovered = hovered, _event, static (handler, _) => handler.OnHover(true));
        }
    }

    /// <summary>False when nothing under the pointer scrolls.</summary>
    public bool Scroll(float notches, Node? hit)
    {
        _event.Scroll = notches;
        var target = Handlers.Find<IScrollHandler>(hit, _event);
        Handlers.Send<IScrollHandler>(target, _event, static (handler, pointer) => handler.OnScroll(pointer));
        return target is not null;
    }

    // A quick second tap was meant for what took the first, and not for what that has brought up in its place.
    private bool IsSecondTap(Node clicked) => clicked != _clicked.Value
        && Time.UnscaledNow - _clickedAt < SecondTapSeconds && Vector2.Distance(Position, _clickPosition) < FingerWidth;

    // A button sinks while it is pressed, and may slip from under a finger that has not moved. One that has been covered is not clicked.
    private bool HasShrunkAway() => Vector2.Distance(Position, _event.PressPosition) < DragThreshold
        && _pressed.IfAlive() is { } pressed && HitTest.Reaches(pressed, HitTest.ScreenCenter(pressed));

    // The drag begins where the finger went down, so that its first movement is not lost.
    private void BeginDrag(Vector2 position)
    {
        _hasLeftSlop = true;
        _event.Position = _event.PressPosition;
        _event.Delta = position - _event.PressPosition;
        _dragged = Handlers.Find<IDragHandler>(_hit, _event, static (handler, pointer) => handler.WantsDrag(pointer));
        if (_dragged is not null && _dragged != _pressed)
            EndPress();

        Handlers.Send<IDragHandler>(_dragged, _event, static (handler, pointer) => handler.OnBeginDrag(pointer));
    }

    private void EndPress()
    {
        var pressed = _pressed;
        _pressed = null;
        Handlers.Send<IPressHandler>(pressed, _event, static (handler, pointer) => handler.OnPointerUp(pointer));
    }
}
