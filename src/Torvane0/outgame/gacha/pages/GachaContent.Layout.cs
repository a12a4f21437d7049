namespace Torvane0.Outgame;

partial class GachaContent
{
    private Node? _promise;

    protected GachaPoster Banner { get; private set; } = null!;

    protected Node ObiGO { get; private set; } = null!;

    protected Label ObiText { get; private set; } = null!;

    protected Node ObiGORevival { get; private set; } = null!;

    protected Node ButtonGachaStampContainer { get; private set; } = null!;

    protected Button ButtonGachaStamp { get; private set; } = null!;

    /// <summary>The page's draw buttons, in the order of its layout.</summary>
    protected GachaDrawButton[] GachaButtons => field ??= [.. GetComponentsInChildren<GachaDrawButton>(includeInactive: true)];

    /// <summary>The whole page round the controls of its kind, which stand in a column under the banner.</summary>
    protected Node Page(params ReadOnlySpan<Node?> controls) => GachaPoster.Page(
        (Banner = Node.Create<GachaPoster>()).Holding(
            ObiGO = GachaPoster.Obi(ObiText = Outlined()),
            ObiGORevival = Chip(Outlined("復刻"), Theme.Rose).Tall(44).At(Anchor.TopLeft, Theme.Gap, -Theme.Gap).Hidden(),
            ButtonGachaStampContainer = Column(ButtonGachaStamp = TileButton("UI/Gacha/Stamp", "スタンプ", 80).Named("Stamp"))
                .At(Anchor.TopRight, -Theme.Margin, -Theme.Gap).Hidden()),
        controls);

    /// <summary>Opens an event's list of skin bonuses. It stands on the banner's left side.</summary>
    protected static Button BonusButton() =>
        TileButton("Icons/Menu/Event", "ボーナス", 80).Named("Bonus").At(Anchor.TopLeft, 26, -72).Hidden();

    /// <summary>A row of draw buttons under a line of text.</summary>
    protected static Node DrawRow(Node note, params ReadOnlySpan<Node?> buttons) =>
        Column(note, Row(buttons).Gap(Theme.Margin)).Gap(32);

    protected static Node Note(string text) => Pill(Icon("Star", 28), Line(text));

    /// <summary>A note that shows only while one of the page's draws has a guaranteed prize.</summary>
    protected Node Promise(string text) => _promise = Note(text);
}
