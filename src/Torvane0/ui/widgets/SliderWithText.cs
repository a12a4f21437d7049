namespace Torvane0.Utils.UiUtil;

/// <summary>A debug panel's slider, with a title and its value.</summary>
public sealed partial class SliderWithText : Component
{
    private Label _textTitle = null!;
    private Slider _slider = null!;
    private Label _textValue = null!;

    public Action<float>? OnValueChanged { get; set; }

    /// <summary>Asked once a second, also while the slider is hidden.</summary>
    public Func<bool>? ValidateCanShow { get; set; }

    public string Title { set => _textTitle.Text = value; }
    public float Value { set => _slider.Value = value; }
    public float MaxValue { set => _slider.MaxValue = value; }
    public int MinValue { set => _slider.MinValue = value; }

    protected override void OnCreate() => _slider.OnValueChanged.AddListener(value => OnValueChanged?.Invoke(value));

    protected override void OnStart() =>
        Observable.Interval(TimeSpan.FromSeconds(1)).Subscribe(_ => SetActive(ValidateCanShow?.Invoke() ?? true)).AddTo(this);

    protected override void OnUpdate() => _textValue.Text = $"{_slider.Value:f1}";
}
