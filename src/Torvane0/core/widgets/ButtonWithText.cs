namespace Torvane0.Utils.UiUtil;

/// <summary>A button together with its label.</summary>
public sealed class ButtonWithText(Button button, Label text) : Component
{
    public Button Button => button;
    public Label Text => text;

    protected override Node Layout() => button.Node;
}
