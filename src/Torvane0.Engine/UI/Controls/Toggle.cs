/*
 * Stores an on or off state and, when turned on, switches off the other members of its
 * ToggleGroup. Taps, IsOn and SetIsOnWithoutNotify all end in Set, which does nothing if the state
 * is unchanged.
 */
namespace Torvane0.Engine;

/// <summary>A control that is on or off.</summary>
public class Toggle : Control
{
    private bool _isOn;

    public UiEvent<bool> OnValueChanged { get; } = new();

    public bool IsOn
    {
        get => _isOn;
        set => Set(value, notifies: true);
    }

    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Members.Remove(this);
            field = value;
            field?.Members.Add(this);
        }
    }

    public void SetIsOnWithoutNotify(bool isOn) => Set(isOn, notifies: false);

    protected override void OnDestroy() => Group = null;

    protected override void OnTap()
    {
        if (!IsOn || Group is not { AllowsSwitchOff: false })
            IsOn = !IsOn;
    }

    private void Set(bool isOn, bool notifies)
    {
        if (_isOn == isOn)
            return;

        _isOn = isOn;
        // FindAll returns a new list, so listeners may change the membership meanwhile. The others
        // report off before this one reports on.
        foreach (var other in isOn && Group is not null ? Group.Members.FindAll(member => member != this) : [])
            other.Set(false, notifies);

        if (notifies)
            OnValueChanged.Invoke(isOn);
    }
}
