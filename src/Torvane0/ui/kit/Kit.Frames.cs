namespace Torvane0.UI;

partial class Kit
{
    private const float StallHeight = 176;

    /// <summary>A whole popup: blocker, panel, ribbon and motion. Two buttons sit side by side, more of them one under another.</summary>
    public static Node Dialog(
        Label? title = null,
        Node? body = null,
        ReadOnlySpan<Node?> buttons = default,
        Button? close = null,
        float width = Theme.DialogWidth)
    {
        var panel = Sliced(KitArt + "Dialog").Named("Panel");
        var ribbon = title is null ? null : Ribbon(title);
        var actions = buttons.IsEmpty ? null : buttons.Length > 2 ? Column(buttons) : Row(buttons);
        var window = Column(panel, ribbon, body, actions?.Named("Buttons"), close?.At(Anchor.TopRight, 8)).Gap(Theme.Margin).Wide(width);
        return PopupFrame(window.At(Anchor.Center).With(new DialogLook(panel, ribbon, title, close)));
    }

    /// <summary>A popup of any shape: a blocker, and the content as its "Wrapper", which scales and fades.</summary>
    public static Node PopupFrame(Node content, Color? shade = null) =>
        FullScreen(Blocker(shade), content.Named("Wrapper")).With(new CanvasGroup()).With(new Animator(Motion.PopupShow, Motion.PopupHide));

    /// <summary>
    /// A whole screen: a backdrop, and a title over a body that fills the room between the header and the footer. The header has the
    /// back button, so pass one only in a scene that has no header.
    /// </summary>
    public static Node ScreenFrame(Label title, Node body, Button? back = null, string? backdrop = null) => FullScreen(
        Backdrop(backdrop),
        Column(Row(Ribbon(title), back?.At(Anchor.Left, -8, 8)), body.Stretched().Growing())
            .Named("Wrapper")
            .Padded(Theme.Margin, Theme.Gap)
            .Filling(back is null ? new Insets(0, Theme.HeaderHeight, 0, Theme.FooterHeight) : new Insets(0, Theme.Gap))
            .With(new Animator(Motion.FadeIn)));

    /// <summary>A whole screen under a picture of its stall, on which the <paramref name="props"/> place themselves.</summary>
    public static Node StallFrame(string picture, Node body, params Node?[] props) => FullScreen(
        Backdrop(),
        Sliced(picture).Named("Stall").Across(Anchor.Top, StallHeight, -Theme.HeaderHeight).Holding(props),
        body.Named("Wrapper").Gap(8).Padded(Theme.Margin, 8)
            .Filling(new Insets(0, Theme.HeaderHeight + StallHeight, 0, Theme.FooterHeight))
            .With(new Animator(Motion.FadeIn)));
}
