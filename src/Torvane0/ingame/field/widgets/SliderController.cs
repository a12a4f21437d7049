/*
 * Ties a slider to a stored preference: Init loads the value and starts listening, and
 * OnValueChanged passes each change to the callback, the label and the preferences.
 */
namespace Torvane0.Ingame;

/// <summary>A slider whose value is kept in the device's preferences.</summary>
public sealed class SliderController : Component
{
    private Label label = null!;
    private Action<float>? onValueChangedCB;
    private Type curType;

    public enum Type { VolumeMax, VolumeMin, CameraZoom }

    public Slider Bar { get; private set; } = null!;

    /// <summary>
    /// The stored values hang on these strings; a changed key would lose them.
    /// </summary>
    public static string GetKey(Type type) => type switch
    {
        Type.VolumeMax => "vol_max",
        Type.VolumeMin => "vol_min",
        _ => "cam_zoom",
    };

    /// <summary>Only the first call counts.</summary>
    public void Init(Type type, Action<float>? onValueChanged)
    {
        // A call without a callback binds nothing, so a later one can still succeed.
        if (onValueChanged is null || onValueChangedCB is not null)
            return;

        (curType, onValueChangedCB) = (type, onValueChanged);
        // Loaded silently; the call at the end reports the value once, and stores the bar's own
        // value if none was saved.
        Bar.SetValueWithoutNotify(Preferences.GetFloat(GetKey(type), Bar.Value));
        Bar.OnValueChanged.AddListener(_ => OnValueChanged());
        OnValueChanged();
    }

    public void OnValueChanged()
    {
        onValueChangedCB?.Invoke(Bar.Value);
        label.Text = $"{GetKey(curType)} : {Bar.Value:f2}";
        Preferences.SetFloat(GetKey(curType), Bar.Value);
        Preferences.Save();
    }

    protected override Node Layout() => Column(label = Caption().Named("Text"), Bar = SliderBar());
}
