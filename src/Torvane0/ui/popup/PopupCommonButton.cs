namespace Torvane0.Outgame.Popup;

/// <summary>One choice in the list of a <see cref="PopupCommon"/>.</summary>
[Prefab(PrefabsType.PopupCommonButton, BuiltIn = true)]
public sealed class PopupCommonButton : Component
{
    private Button _button = null!;

    public string Title
    {
        get => _button.Label!.Text;
        set => _button.Label!.Text = value;
    }

    public Action? OnTap { get; set; }

    protected override Node Layout() => _button = SecondButton().Wide(416);

    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(() => OnTap?.Invoke());
}

/// <summary>A choice's label, action and colour.</summary>
public sealed record PopupCommonButtonData(string Title, Action? OnTap, Tone Tone = Tone.Teal);
