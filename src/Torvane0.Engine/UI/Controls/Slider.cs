/*
 * Keeps a number within MinValue and MaxValue and lets the pointer set it. Pressing and dragging
 * both reach OnDrag, which turns the position along the track into NormalizedValue; that setter
 * goes through Value, which limits the number and raises OnValueChanged only when it differs.
 */
namespace Torvane0.Engine;

/// <summary>A value between two limits, set by pressing or dragging along the track.</summary>
public class Slider : Control, IDragHandler
{
    private float _value;

    public UiEvent<float> OnValueChanged { get; } = new();

    public float MinValue
    {
        get;
        set
        {
            field = value;
            // Assigning the value again pulls it inside the new limit, and notifies if that moves
            // it.
            Value = _value;
        }
    }

    public float MaxValue
    {
        get;
        set
        {
            field = value;
            Value = _value;
        }
    } = 1;

    public bool WholeNumbers { get; set; }

    /// <summary>The node whose width spans the range; the slider's own when left out.</summary>
    public Node? Track { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            var previous = _value;
            SetValueWithoutNotify(value);
            if (previous != _value)
                OnValueChanged.Invoke(_value);
        }
    }

    public float NormalizedValue
    {
        // An empty or reversed range gives 0 instead of dividing by zero.
        get => MaxValue > MinValue ? (_value - MinValue) / (MaxValue - MinValue) : 0;
        set => Value = float.Lerp(MinValue, MaxValue, value);
    }

    /// <summary>
    /// MinValue is applied last, so it wins if the limits cross. Rounding precedes both limits.
    /// </summary>
    public void SetValueWithoutNotify(float value) =>
        _value = float.IsNaN(value) ? MinValue : Math.Max(Math.Min(WholeNumbers ? MathF.Round(value) : value, MaxValue), MinValue);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        OnDrag(pointer);
    }

    public bool WantsDrag(PointerEvent pointer) => IsUsable;

    public void OnDrag(PointerEvent pointer)
    {
        var track = Track ?? Node;
        if (IsUsable && HitTest.ToLocal(track, pointer.Position) is { } point)
        {
            // With a 200 wide track, a point 50 from its left edge gives 0.25; points beyond the
            // ends are limited by Value.
            NormalizedValue = (point.X - track.Rect.X) / track.Rect.Width;
        }
    }
}
