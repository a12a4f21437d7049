/*
 * Draws a war boss's health as a gauge with a text over it, in one fixed style. Each view gets its
 * style when created and compares it with the one in Data: on a match it shows itself, otherwise
 * it hides. Views of different styles can therefore receive the same data, and the one whose style
 * is named answers.
 */
namespace AttackProgressView;

public enum AttackAllOutWarProgressSliderViewType
{
    Normal,
    Big,
    End,
}

public readonly record struct AttackAllOutWarProgressSliderViewData(
    AttackAllOutWarProgressSliderViewType SliderViewType, float Value, float MaxValue, string? TextValue);

/// <summary>One style of a war boss's bar. It shows only while its style is asked for.</summary>
public sealed class AttackAllOutWarProgressSliderView(AttackAllOutWarProgressSliderViewType sliderViewType) : Component
{
    private readonly AttackAllOutWarProgressSliderViewType _sliderViewType = sliderViewType;
    private Label _textValue = null!;
    private Slider _slider = null!;

    public ReactiveProperty<AttackAllOutWarProgressSliderViewData> Data { get; } = new();

    protected override Node Layout()
    {
        // Big is 48 high; Normal and End share a height of 40 and the body text size.
        var (height, textSize) =
            _sliderViewType == AttackAllOutWarProgressSliderViewType.Big ? (48, Theme.TextLarge) : (40, Theme.TextBody);
        return Box(512, height,
            _slider = Gauge(Theme.Rose, height).Filling(),
            _textValue = Outlined(size: textSize).Filling(),
            Icon("Icons/Menu/Skull", height + 8).At(Anchor.Left, -24));
    }

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(AttackAllOutWarProgressSliderViewData data)
    {
        // The values are written even when the view hides, and a null text becomes empty.
        SetActive(data.SliderViewType == _sliderViewType);
        (_slider.MaxValue, _slider.Value, _textValue.Text) = (data.MaxValue, data.Value, data.TextValue ?? "");
    }
}
