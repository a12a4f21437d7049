namespace Torvane0.Engine;

/// <summary>Toggles of which at most one is on.</summary>
public class ToggleGroup : Component
{
    /// <summary>Whether a tap may turn off the one that is on.</summary>
    public bool AllowsSwitchOff { get; set; }

    /// <summary>The index of the toggle that is on, or -1.</summary>
    public int SelectedIndex => Members.FindIndex(toggle => toggle.IsOn);

    internal List<Toggle> Members { get; } = [];
}
