/*
 * Keeps a row's state in one reactive value that drives both the ON and OFF chips and the caller's
 * callback. Init must run once before the row is of use, since it makes the subscriptions and
 * hooks up the tap.
 */
namespace Torvane0.Debugging;

/// <summary>A row that each tap turns on or off.</summary>
[Template(DebugKit.TemplateFolder + nameof(MWDebugMenuOnOffItem), BuiltIn = true)]
public sealed class MWDebugMenuOnOffItem : Component
{
    private const float LampWidth = 72;

    private readonly ReactiveProperty<bool> _isOn = new();
    private Node _onText = null!;
    private Node _offText = null!;
    private Button _button = null!;

    public Label TitleText { get; private set; } = null!;

    public void Init(string title, bool isOn, Action<bool> onToggle)
    {
        (TitleText.Text, _isOn.Value) = (title, isOn);
        _isOn.Subscribe(SetOnOffTextActive).AddTo(this);
        // Subscribing replays the current value. The chips need that replay to show the first
        // state, while Skip(1) keeps it from the callback, which hears later flips.
        _isOn.Skip(1).Subscribe(onToggle).AddTo(this);
        DebugKit.OnTap(_button, ToggleOnOff);
    }

    public void ToggleOnOff() => _isOn.Value = !_isOn.Value;

    /// <summary>
    /// Changes the chips alone; the stored value and the callback are untouched.
    /// </summary>
    public void SetOnOffTextActive(bool isOn) => (_onText.Active, _offText.Active) = (isOn, !isOn);

    protected override Node Layout() => _button = Tappable(DebugKit.MenuRow(
        TitleText = DebugKit.RowText(),
        _onText = Chip("ON", Theme.Teal).Wide(LampWidth),
        _offText = Chip(Caption("OFF"), Theme.Night).Wide(LampWidth)));
}
