namespace Torvane0.Engine;

/// <summary>A control that is clicked.</summary>
public class Button : Control
{
    public UiEvent OnClick { get; } = new();

    /// <summary>The first text on the button or below it.</summary>
    public Label? Label => Node.GetComponentInChildren<Label>(includeInactive: true);

    protected override void OnTap() => OnClick.Invoke();
}
