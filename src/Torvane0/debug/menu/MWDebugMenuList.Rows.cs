namespace Torvane0.Debugging;

partial class MWDebugMenuList
{
    /// <summary>A button, or without an action a line to read.</summary>
    public MWDebugMenuItem AddItem(string title, Action? onTapped = null) => AddItem(title, "", onTapped);

    public MWDebugMenuItem AddItem(string title, string rightString, Action? onTapped = null) =>
        Add<MWDebugMenuItem>(row => row.Init(title, rightString, onTapped));

    /// <summary>A button that closes this page first.</summary>
    public MWDebugMenuItem AddItemWithBack(string title, Action? onTapped = null) => AddItem(title, () =>
    {
        Node.Destroy();
        onTapped?.Invoke();
    });

    /// <summary>Each tap opens a fresh sub-page for <paramref name="onTapped"/> to fill.</summary>
    public MWDebugMenuItem AddCategoryItem(string title, Action<MWDebugMenuList>? onTapped = null) => AddCategoryItem(title, "", onTapped);

    public MWDebugMenuItem AddCategoryItem(string title, string subTitle, Action<MWDebugMenuList>? onTapped = null) =>
        AddItem(title, ">", () =>
        {
            var page = OpenPage(subTitle);
            onTapped?.Invoke(page);
        });

    public MWDebugMenuOnOffItem AddToggleItem(string title, bool isOn, Action<bool> onToggle) =>
        Add<MWDebugMenuOnOffItem>(row => row.Init(title, isOn, onToggle));

    /// <summary>A plus/minus row whose caller keeps the value and rewrites the label; true is plus.</summary>
    public MWDebugMenuEditableItem AddEditableItem(
        string title, string defaultValue, Action<Label, bool> onPlusMinusTapped, string? valueFormat = null) =>
        Add<MWDebugMenuEditableItem>(row => row.Init(title, defaultValue, onPlusMinusTapped, valueFormat));

    public MWDebugMenuEditableItem AddEditableItem<T>(
        string title, T defaultValue, T delta, Action<T> onValueChanged, string? valueFormat = null)
        where T : INumber<T>, IMinMaxValue<T> =>
        AddEditableItem(title, defaultValue, delta, T.MinValue, T.MaxValue, onValueChanged, valueFormat);

    public MWDebugMenuEditableItem AddEditableItem<T>(
        string title, T defaultValue, T delta, T min, T max, Action<T> onValueChanged, string? valueFormat = null) where T : INumber<T> =>
        Add<MWDebugMenuEditableItem>(row => row.Init(title, defaultValue, delta, min, max, onValueChanged, valueFormat));

    public MWDebugMenuInputFieldItem AddInputItem(
        string title, string? defaultValue, Action<string>? onEndEdit, Action<string>? onValueChanged = null) =>
        Add<MWDebugMenuInputFieldItem>(row => row.Init(title, defaultValue ?? "", onEndEdit, onValueChanged));

    /// <summary>A text that is no such number is ignored, and stays as typed.</summary>
    public MWDebugMenuInputFieldItem AddInputItem<T>(
        string title, T defaultValue, Action<T>? onEndEdit, Action<string>? onValueChanged = null) where T : INumber<T>
    {
        return AddInputItem(title, $"{defaultValue}", Parse, onValueChanged);

        void Parse(string text)
        {
            if (T.TryParse(text, null, out var value) && T.IsFinite(value))
                onEndEdit?.Invoke(value);
        }
    }

    private T Add<T>(Action<T> init) where T : Component
    {
        var row = DebugKit.Instantiate<T>(_scrollView.Content);
        init(row);
        return row;
    }
}
