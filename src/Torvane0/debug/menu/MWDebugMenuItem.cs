namespace Torvane0.Debugging;

/// <summary>A button row, a category row or a line to read.</summary>
[Template(DebugKit.TemplateFolder + nameof(MWDebugMenuItem), BuiltIn = true)]
public sealed class MWDebugMenuItem : Component
{
    public Label TitleText { get; private set; } = null!;
    public Label RightText { get; private set; } = null!;

    /// <summary>Null on a line to read.</summary>
    public Button? Button { get; private set; }

    public void Init(string title, Action? onTapped = null) => Init(title, "", onTapped);

    public void Init(string title, string rightString, Action? onTapped = null)
    {
        (TitleText.Text, RightText.Text) = (title, rightString);
        RightText.SetActive(rightString.Length > 0);
        if (onTapped is not null)
        {
            DebugKit.OnTap(Button ??= Tappable(Node), onTapped);
            return;
        }
        TitleText.Color = Theme.Muted;
        Node.Tinted(Color.White.WithAlpha(0.3f));
    }

    protected override Node Layout() =>
        DebugKit.MenuRow(TitleText = DebugKit.RowText(), RightText = Line().Tinted(Theme.Amber).Hidden());
}
