namespace Torvane0.Debugging;

/// <summary>A row with a line to type in.</summary>
[Template(DebugKit.TemplateFolder + nameof(MWDebugMenuInputFieldItem), BuiltIn = true)]
public sealed class MWDebugMenuInputFieldItem : Component
{
    public Label TitleText { get; private set; } = null!;
    public InputField DebugInputField { get; private set; } = null!;

    public void Init(string title, string defaultValue, Action<string>? onEndEdit, Action<string>? onValueChanged = null)
    {
        (TitleText.Text, DebugInputField.Text) = (title, defaultValue);
        if (onEndEdit is not null)
            DebugInputField.OnEndEdit.AddListener(onEndEdit);
        if (onValueChanged is not null)
            DebugInputField.OnValueChanged.AddListener(onValueChanged);
    }

    protected override Node Layout()
    {
        var row = DebugKit.MenuRow(TitleText = DebugKit.RowText(), DebugInputField = TextField().Sized(216, Theme.TouchSize));
        DebugKit.ClipLongText(DebugInputField);
        return row;
    }
}
