namespace Torvane0.Engine;

/// <summary>
/// A window on a larger <see cref="Content"/> that moves along one axis by drag, glide and wheel. The content hangs from the view's
/// top edge, or starts at its left edge. A drag across the axis is handed over to a view further up.
/// </summary>
public class ScrollView : Component, IDragHandler, IScrollHandler, IPressHandler, ILayoutContent
{
    private const float SpeedKeptPerSecond = 0.06f;
    private const float StopSpeed = 8;
    private const float WheelStep = 110;
    private const float WheelEasing = 0.3f;
    private const float SpeedSmoothing = 0.35f;

    private float _draggedThisStep;
    private float _wheelLeft;
    private float _reportedOffset;

    public Node Content { get; set; } = null!;

    public bool IsHorizontal { get; set; }

    /// <summary>When off, the view moves only by code.</summary>
    public bool Interactable { get; set; } = true;

    public bool HasInertia { get; set; } = true;

    public bool IsDragging { get; private set; }

    /// <summary>The change of <see cref="Offset"/> per second.</summary>
    public float Velocity { get; set; }

    /// <summary>Raised with the new <see cref="Offset"/>, at most once a step.</summary>
    public UiEvent<float> OnScrolled { get; } = new();

    /// <summary>How far the view is from the start of the content. It is clamped after the step's layout.</summary>
    public float Offset
    {
        get => IsHorizontal ? -Content.AnchoredPosition.X : Content.AnchoredPosition.Y;
        set => Content.AnchoredPosition =
            IsHorizontal ? Content.AnchoredPosition with { X = -value } : Content.AnchoredPosition with { Y = value };
    }

    public float ViewLength => Along(Node.Size);

    public float MaxOffset => Math.Max(Along(Content.Size) - ViewLength, 0);

    /// <summary>0 at the start (top or left), 1 at the end.</summary>
    public float Progress
    {
        get => MaxOffset > 0 ? Math.Clamp(Offset / MaxOffset, 0, 1) : 0;
        set
        {
            Node.RefreshLayout();
            JumpTo(value * MaxOffset);
        }
    }

    int ILayoutContent.ContentVersion => 0;

    public void JumpTo(float offset)
    {
        StopMovement();
        Offset = offset;
    }

    public void StopMovement() => Velocity = _wheelLeft = 0;

    public virtual bool WantsDrag(PointerEvent pointer)
    {
        var isAcross = Math.Abs(pointer.Delta.X) > Math.Abs(pointer.Delta.Y) != IsHorizontal;
        return Interactable && !(isAcross && Node.Parent?.GetComponentInParent<ScrollView>() is not null);
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        StopMovement();
        IsDragging = true;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        var moved = HitTest.ToLocal(Node, pointer.Position) - HitTest.ToLocal(Node, pointer.Position - pointer.Delta) ?? Vector2.Zero;
        var distance = IsHorizontal ? -moved.X : moved.Y;
        Offset += distance;
        _draggedThisStep += distance;
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        IsDragging = false;
        Velocity = HasInertia ? Velocity : 0;
    }

    public virtual void OnScroll(PointerEvent pointer)
    {
        Velocity = 0;
        _wheelLeft -= Interactable ? pointer.Scroll * WheelStep : 0;
    }

    void IPressHandler.OnPointerDown(PointerEvent pointer) => StopMovement();

    float ILayoutContent.MeasureWidth() => Content is null ? 0 : NodeLayout.Width(Content);

    float ILayoutContent.MeasureHeight(float width) => Content is null ? 0 : NodeLayout.Height(Content, width);

    /// <summary>Glides and clamps. True when that changed what is under the content.</summary>
    internal virtual bool Settle()
    {
        if (Content is null)
            return false;

        var wanted = Offset + Glide(Time.UnscaledDelta);
        var offset = Math.Clamp(wanted, 0, MaxOffset);
        if (offset != wanted)
            StopMovement();

        if (offset != Offset)
            Offset = offset;

        if (offset != _reportedOffset)
            OnScrolled.Invoke(_reportedOffset = offset);

        return false;
    }

    protected override void OnEnable() => UiSystem.ScrollViews.Add(this);

    protected override void OnDisable()
    {
        UiSystem.ScrollViews.Remove(this);
        StopMovement();
    }

    private float Along(Vector2 size) => IsHorizontal ? size.X : size.Y;

    private float Glide(float seconds)
    {
        var dragged = _draggedThisStep;
        _draggedThisStep = 0;
        if (IsDragging)
        {
            Velocity = float.Lerp(Velocity, dragged / seconds, SpeedSmoothing);
            return 0;
        }

        Velocity = Math.Abs(Velocity) < StopSpeed ? 0 : Velocity * MathF.Pow(SpeedKeptPerSecond, seconds);
        var wheel = Math.Abs(_wheelLeft) < 1 ? _wheelLeft : _wheelLeft * WheelEasing;
        _wheelLeft -= wheel;
        return Velocity * seconds + wheel;
    }
}
