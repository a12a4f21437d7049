namespace Torvane0.UI;

/// <summary>
/// A button that is covered with a text, or turned grey where there is none, rather than switched off: its owner can explain why a tap
/// does nothing.
/// </summary>
public sealed class ButtonCovered(Button button) : BaseRefresher
{
    private Node _cover = null!;
    private bool? _interactable;

    public ButtonCoveredOnClick onClick { get; } = new();

    public Button Button => button;

    /// <summary>The cover's text, for the owner to fill.</summary>
    public Label TextMask { get; private set; } = null!;

    /// <summary>A mark on the button that shows while it can be used.</summary>
    public Node? IconNew { get; init; }

    /// <summary>Until it is set, the button's own setting.</summary>
    public bool interactable
    {
        get => _interactable ?? button.Interactable;
        set
        {
            _interactable = value;
            Refresh();
        }
    }

    public override void Refresh()
    {
        _cover.Active = !interactable && TextMask.Text.Length > 0;
        button.GetComponent<ButtonLook>()?.IsOff = !interactable;
        IconNew?.SetActive(interactable);
    }

    protected override Node Layout() => button.Holding(_cover = Cover(TextMask = Outlined()), IconNew);

    protected override void OnCreate()
    {
        interactable = _interactable ?? button.Interactable;
        button.Interactable = true;
        button.OnClick.RefreshListenerWithSE(() => onClick.OnClick?.Invoke(interactable));
    }
}
