/*
 * Shows a text in a panel at the top left, with a button that closes it for good. Layout creates
 * the label and button, which the text property and OnEnable then use, so it must run before them.
 */
namespace Torvane0.Debugging;

/// <summary>A small window in which a screen shows its inner state. Once closed it stays closed.</summary>
public sealed class OutgameDebugWindowText : Component
{
    private Label winText = null!;
    private Button buttonClose = null!;

    public bool IsTappedCloseButton { get; private set; }

    public string text
    {
        get => winText.Text;
        set => winText.Text = value;
    }

    protected override Node Layout() => Column(
            Sliced("UI/Kit/Round").Tinted(Theme.Ink.WithAlpha(0.8f)).Filling(),
            winText = Paragraph(size: Theme.TextSmall).Aligned(Anchor.Left),
            buttonClose = IconButton("Close", Tone.Rose, 40).At(Anchor.TopRight, 12, 12))
        .Padded(Theme.Gap).Wide(352).At(Anchor.TopLeft, 8, -Theme.HeaderHeight - Theme.Gap);

    protected override void OnEnable() => buttonClose.OnClick.RefreshListenerWithSE(() =>
    {
        // Set before hiding, and never reset in this class, so the owner can tell a user's closing
        // from an ordinary SetActive(false).
        IsTappedCloseButton = true;
        SetActive(false);
    });
}
