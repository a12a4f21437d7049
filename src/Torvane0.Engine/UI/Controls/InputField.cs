/*
 * Holds the text, caret and select-all state of a field and applies keyboard input to them. A tap
 * calls Focus, which makes the field the target of Input; typed text and deleting keys then go
 * through Edit, which stores the result and raises OnValueChanged. Enter, Escape, Tab or disabling
 * the field clears Input.Focus, and OnFocusLost reports the final text.
 */
namespace Torvane0.Engine;

/// <summary>Editable text. Editing starts with a tap and ends on Enter or when the focus goes elsewhere.</summary>
public class InputField : Control, IKeyboardHandler
{
    private string _text = "";

    /// <summary>Decides on a character about to be inserted: returns it, another one, or '\0' to drop it.</summary>
    public delegate char CharacterFilter(string text, int charIndex, char addedChar);

    public UiEvent<string> OnValueChanged { get; } = new();

    public UiEvent<string> OnEndEdit { get; } = new();

    public CharacterFilter? Filter { get; set; }

    /// <summary>The longest text that can be typed; 0 for no limit.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>A tap selects the old text, so that typing replaces it.</summary>
    public bool SelectsAllOnFocus { get; set; }

    public bool IsAllSelected { get; private set; }

    public int CaretIndex { get; private set; }

    public bool IsFocused => Input.Focus == this;

    public string Text
    {
        get => _text;
        // Text set from code bypasses Filter and CharacterLimit, and puts the caret at the end.
        set => Edit(value ?? "", value?.Length ?? 0);
    }

    public void Focus()
    {
        CaretIndex = _text.Length;
        IsAllSelected = SelectsAllOnFocus;
        Input.Focus = this;
    }

    void IKeyboardHandler.OnText(string typed)
    {
        var (text, caret) = IsAllSelected ? ("", 0) : (_text, CaretIndex);
        foreach (var rune in typed.EnumerateRunes())
        {
            // The filter sees one UTF-16 unit at a time, with the text as built so far. Its '\0'
            // is a control character, so the same test that drops typed control characters removes
            // it.
            var accepted = string.Concat(rune.ToString().Select(c => Filter?.Invoke(text, caret, c) ?? c).Where(c => !char.IsControl(c)));
            // A rune goes in whole or not at all, so the limit never splits a surrogate pair: at 4
            // of 5, a two-unit emoji is skipped but a following letter still fits.
            if (CharacterLimit == 0 || text.Length + accepted.Length <= CharacterLimit)
            {
                text = text.Insert(caret, accepted);
                caret += accepted.Length;
            }
        }

        Edit(text, caret);
    }

    void IKeyboardHandler.OnKey(Key key)
    {
        if (IsAllSelected && key is (Key.Backspace or Key.Delete))
        {
            Edit("", 0);
            return;
        }

        IsAllSelected = false;
        // Both neighbours step over a surrogate pair as one character: with a pair at 1 and 2, a
        // caret at 3 moves back to 1. At either end of the text they stay within it.
        var before = CaretIndex - (CaretIndex > 1 && char.IsLowSurrogate(_text[CaretIndex - 1]) ? 2 : Math.Min(CaretIndex, 1));
        var after = Math.Min(CaretIndex + (CaretIndex < _text.Length && char.IsHighSurrogate(_text[CaretIndex]) ? 2 : 1), _text.Length);
        switch (key)
        {
            case Key.Enter or Key.Escape or Key.Tab:
                Input.Focus = null;
                break;
            case Key.Backspace:
                Edit(_text.Remove(before, CaretIndex - before), before);
                break;
            case Key.Delete:
                Edit(_text.Remove(CaretIndex, after - CaretIndex), CaretIndex);
                break;
            default:
                CaretIndex = key switch { Key.Left => before, Key.Right => after, Key.Home => 0, Key.End => _text.Length, _ => CaretIndex };
                break;
        }
    }

    void IKeyboardHandler.OnFocusLost()
    {
        IsAllSelected = false;
        OnEndEdit.Invoke(_text);
    }

    protected override void OnTap() => Focus();

    protected override void OnDisable()
    {
        base.OnDisable();
        if (IsFocused)
            Input.Focus = null;
    }

    private void Edit(string text, int caret)
    {
        // Compared before the field is overwritten; listeners run last, so they already see the
        // new text and caret.
        var isChanged = text != _text;
        (_text, CaretIndex, IsAllSelected) = (text, caret, false);
        if (isChanged)
            OnValueChanged.Invoke(text);
    }
}
