namespace Fenmoor.Shared.UI;

/// <summary>Beside a slider, tells its value once at each release rather than at every step of a drag.</summary>
public sealed class SliderReleasedValueProvider : Component, IPressHandler
{
    private readonly Subject<float> _onChangeValue = new();

    public Observable<float> OnChangeValue => _onChangeValue;

    public void OnPointerUp(PointerEvent pointer) => _onChangeValue.OnNext(GetComponent<Slider>()!.Value);
}
