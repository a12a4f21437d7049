namespace Torvane0.UI;

/// <summary>Shows an input field's text or its hint, and a frame and a blinking caret while it is edited.</summary>
public sealed class FieldLook(InputField input, Label text, Label hint, Node caret, Node frame) : Component
{
    private readonly Color _color = text.Color;

    protected override void OnEnable() => caret.Active = frame.Active = false;

    protected override void OnLateUpdate()
    {
        text.Text = input.Text;
        text.Color = input.IsAllSelected ? Theme.Amber : _color;
        hint.SetActive(input.Text.Length == 0);
        frame.Active = input.IsFocused;
        caret.Active = input.IsFocused && Time.UnscaledNow % 1 < 0.6;
        if (caret.Active)
            caret.AnchoredPosition = text.CaretPosition(input.CaretIndex);
    }
}
