namespace Torvane0.Debugging;

/// <summary>A value between a minus and a plus button.</summary>
[Template(DebugKit.TemplateFolder + nameof(MWDebugMenuEditableItem), BuiltIn = true)]
public sealed class MWDebugMenuEditableItem : Component
{
    /// <summary>The least time between two counted taps, in milliseconds.</summary>
    public const int Throttle = 50;

    private Button _plusButton = null!;
    private Button _minusButton = null!;

    public Label TitleText { get; private set; } = null!;
    public Label ValueText { get; private set; } = null!;

    /// <summary>A composite format with one placeholder, such as "{0:N0}枚".</summary>
    public string? ValueFormat { get; private set; }

    public void Init(string title, string defaultValue, Action<Label, bool> onPlusMinusTapped, string? valueFormat = null)
    {
        ValueFormat = valueFormat;
        SetTitleText(title);
        SetValueText(defaultValue);
        DebugKit.OnTap(_plusButton, () => onPlusMinusTapped(ValueText, true), Throttle);
        DebugKit.OnTap(_minusButton, () => onPlusMinusTapped(ValueText, false), Throttle);
    }

    public void Init<T>(string title, T defaultValue, T delta, T min, T max, Action<T> onValueChanged, string? valueFormat = null)
        where T : INumber<T>
    {
        var value = defaultValue;
        Init(title, "", (_, isPlus) => Change(isPlus ? Raised(value, delta, max) : Lowered(value, delta, min)), valueFormat);
        SetValueText(value);

        void Change(T next)
        {
            if (next != value)
                onValueChanged(value = next);
            SetValueText(value);
        }
    }

    public void SetTitleText(string title) => TitleText.Text = title;

    public void SetValueText<T>(T value) =>
        ValueText.Text = string.IsNullOrEmpty(ValueFormat) ? $"{value}" : string.Format(ValueFormat, value);

    protected override Node Layout() => DebugKit.MenuRow(
        TitleText = DebugKit.RowText(),
        _minusButton = IconButton("Minus", size: Theme.TouchSize),
        ValueText = Outlined().Tinted(Theme.Amber).Wide(144),
        _plusButton = IconButton("Plus", Tone.Teal, Theme.TouchSize));

    // An integer that has wrapped round lies on the wrong side of where it began.
    private static T Raised<T>(T value, T delta, T max) where T : INumber<T> => value + delta < value ? max : T.Min(value + delta, max);

    private static T Lowered<T>(T value, T delta, T min) where T : INumber<T> => value - delta > value ? min : T.Max(value - delta, min);
}
