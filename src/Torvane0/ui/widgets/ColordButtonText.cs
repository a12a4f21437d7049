namespace Torvane0.UI;

/// <summary>Dims a button's text while the button is switched off.</summary>
public sealed class ColordButtonText : Component
{
    private Button _button = null!;
    private Label _text = null!;

    protected override void OnCreate() => (_button, _text) = (GetComponentInChildren<Button>(true)!, GetComponentInChildren<Label>(true)!);

    protected override void OnUpdate() => _text.Color = _button.Interactable ? Theme.Cream : Theme.Muted.WithAlpha(0.6f);
}
