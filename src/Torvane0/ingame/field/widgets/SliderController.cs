namespace Torvane0.Ingame;

/// <summary>A slider whose value is kept in the device's preferences.</summary>
public sealed class SliderController : Component
{
    private Label _label = null!;
    private Action<float>? _onValueChanged;
    private Type _curType;

    public enum Type { VolumeMax, VolumeMin, CameraZoom }

    public Slider Bar { get; private set; } = null!;

    public static string GetKey(Type type) => type switch
    {
        Type.VolumeMax => "vol_max",
        Type.VolumeMin => "vol_min",
        _ => "cam_zoom",
    };

    /// <summary>Only the first call counts.</summary>
    public void Init(Type type, Action<float>? onValueChanged)
    {
        if (onValueChanged is null || _onValueChanged is not null)
            return;

        (_curType, _onValueChanged) = (type, onValueChanged);
        Bar.SetValueWithoutNotify(Preferences.GetFloat(GetKey(type), Bar.Value));
        Bar.OnValueChanged.AddListener(_ => OnValueChanged());
        OnValueChanged();
    }

    public void OnValueChanged()
    {
        _onValueChanged?.Invoke(Bar.Value);
        _label.Text = $"{GetKey(_curType)} : {Bar.Value:f2}";
        Preferences.SetFloat(GetKey(_curType), Bar.Value);
        Preferences.Save();
    }

    protected override Node Layout() => Column(_label = Caption().Named("Text"), Bar = SliderBar());
}
