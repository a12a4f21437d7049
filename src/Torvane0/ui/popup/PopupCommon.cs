namespace Torvane0.Outgame.Popup;

/// <summary>The universal dialog: a title and a text over two buttons or a list of choices. An empty text hides its part.</summary>
public partial class PopupCommon : BasePopup, IPopupTitle
{
    private static PopupCommon? _popAlert;

    private Node _content = null!;

    public static PopupCommon? Show(string title, string desc, string no, Action? onNoCb = null) => Show(title, desc, no, "", null, onNoCb);

    public static PopupCommon? Show(string title, string desc, string no, string yes, Action? onYesCb, Action? onNoCb = null)
    {
        var popup = Open<PopupCommon>();
        popup?.Init(title, desc, no, yes, onYesCb, onNoCb);
        return popup;
    }

    /// <summary>A button for each choice, which runs its action and then closes the dialog.</summary>
    public static PopupCommon? ShowList(string title, string desc, params PopupCommonButtonData[] datas)
    {
        var popup = Show(title, desc, "");
        popup?.AddChoices(datas);
        return popup;
    }

    /// <summary>Ends when the dialog has closed. The answer is false only when the cancel button closed it.</summary>
    public static async Task<(PopupCommon? Popup, bool IsOk)> ShowAsync(
        string title, string desc, string no, string yes, CancellationToken cancellationToken = default)
    {
        var isOk = true;
        if (Show(title, desc, no, yes, null, () => isOk = false) is not { } popup)
            return (null, false);

        await popup.WaitForCloseAsync(cancellationToken);
        return (popup, isOk);
    }

    public static async Task<PopupCommon?> ShowAsync(string title, string desc, string no) => (await ShowAsync(title, desc, no, "")).Popup;

    /// <summary>A notice of which only one shows at a time: an older one closes first, and is then what this returns.</summary>
    public static PopupCommon? ShowAlertPop(string title, string content, Action? onAfterCb = null)
    {
        var older = _popAlert;
        if (older is not { IsDestroying: false })
            return _popAlert = Show(title, content, "", GlobalWord.OK, onAfterCb);

        older.Hide(() =>
        {
            _popAlert = _popAlert == older ? null : _popAlert;
            ShowAlertPop(title, content, onAfterCb);
        });
        return older;
    }

    public void Init(string title, string desc, string no, Action? onNoCb) => Init(title, desc, no, "", null, onNoCb);

    public void Init(string title, string desc, string no, string yes, Action? onYesCb, Action? onNoCb)
    {
        Fill(_Title, _Title, title);
        Fill(_Description, _Description, desc);
        _textBox?.SetActive(!string.IsNullOrEmpty(desc));
        Fill(_NoButton, NoText, no);
        Fill(_OkButton, OkText, yes);
        if (no == GlobalWord.OK && string.IsNullOrEmpty(yes))
            _NoButton?.GetComponent<ButtonLook>()?.Tone = Tone.Amber;
        OkEvent += onYesCb;
        NoEvent += onNoCb;
    }

    private static void Fill(Component? part, Label? label, string text)
    {
        part?.SetActive(!string.IsNullOrEmpty(text));
        label?.Text = text;
    }

    private void AddChoices(PopupCommonButtonData[] datas)
    {
        _content.Active = true;
        _OkButton.Node.Parent!.Active = false;
        foreach (var data in datas)
        {
            var button = PrefabsType.PopupCommonButton.InstantiateThis<PopupCommonButton>(_content, AssetLoadType.Builtin);
            button?.Title = data.Title;
            button?.GetComponent<ButtonLook>()!.Tone = data.Tone;
            button?.OnTap = data.OnTap + (() => Hide());
        }
    }
}
