/*
 * Builds the button from options fixed at creation and gathers in Components the nodes that
 * Refresh writes to. The options decide which nodes exist, so the refresh code reaches the
 * optional ones through null checks. Marks, cover and limit text are laid over the face.
 */
namespace Torvane0.Outgame;

partial class GachaDrawButton
{
    private const float Height = 128;

    private readonly Components _components = new();
    /// <summary>
    /// Stays null unless HasAdSkip is set.
    /// </summary>
    private AttackAdSkipIcon? _attackAdSkipIcon;

    /// <summary>For a row of three.</summary>
    public bool IsNarrow { get; init; }

    /// <summary>Has the colour and the marks of a draw that is paid by watching a video.</summary>
    public bool IsVideo { get; init; }

    public bool HasAdSkip { get; init; }

    /// <summary>
    /// Has no effect on a video button, which is teal.
    /// </summary>
    public Tone Tone { get; init; } = Tone.Amber;

    /// <summary>
    /// Rests on the type given at construction, so it cannot change after the layout has chosen its
    /// label.
    /// </summary>
    private bool IsMedalDraw => _purchaseGachaDrawButtonType is GachaPriceIdType.GatherToken1 or GachaPriceIdType.GatherToken10;

    /// <summary>
    /// Arguments run in order, so the button exists by the time AttackAdSkipIcon receives it.
    /// Placing the icon before the button would hand over null.
    /// </summary>
    protected override Node Layout() => Box(
        IsNarrow ? 176 : 276, Height,
        _components.Button = FaceButton(IsVideo ? Tone.Teal : Tone, _components.Face = Column(Count(), Cost()).Gap(0))
            .Padded(new Insets(12, 0, 12, 14)).Wide(0).Filling(),
        _components.ShadowImage = Cover(_components.ShadowText = Paragraph(size: Theme.TextSmall).Sized(120, 64)).Hidden(),
        _components.DrawLimitText = Outlined("", Theme.TextSmall).At(Anchor.Bottom, 0, -28),
        Marks().At(Anchor.Top, 0, 24),
        _components.IconNew = IsVideo ? Badge() : null,
        _attackAdSkipIcon = HasAdSkip ? Node.Create(new AttackAdSkipIcon(_components.Button)).At(Anchor.TopLeft, -8, 104) : null);

    /// <summary>
    /// Assigns one of the two labels and leaves the other null, which is how RefreshCount writes to
    /// the right one.
    /// </summary>
    private Label Count() => IsMedalDraw ? _components.DrawCountText = Outlined("", 40) : _components.TitleText = Outlined("", 40);

    private Node Cost() => Pill(
            _components.IconVideo = IsVideo ? Icon("Video", 28) : null,
            _components.IconCurrency = Icon(size: 32),
            _components.TextConsumeType = Caption(),
            _components.ValueText = Line())
        .Gap(4).Padded(Theme.Gap, 0).Tall(40);

    /// <summary>
    /// All of these start hidden, and RefreshMarks decides each by its own rule, so several can
    /// show together. The free count lies within its chip and disappears with it.
    /// </summary>
    private Node Marks() => Row(
        _components.ProvideFreeIcon = Chip(Outlined("本日無料", Theme.TextSmall), Theme.Rose)
            .Holding(_components.FreeCountText = Outlined("", Theme.TextSmall)).Gap(4).Hidden(),
        _components.PieceIcon = Chip(_components.PieceCountText = Outlined("", Theme.TextSmall), Theme.Panel)
            .Holding(Icon("Icons/Reward/Piece", 28)).Gap(0).Hidden(),
        _components.IconStampFree = Icon("UI/Gacha/Stamp", 40).Hidden(),
        _components.IconStampPurchase = Icon("UI/Gacha/Stamp", 40).Hidden()).Gap(8).Tall(40);

    /// <summary>
    /// The nullable fields are those that Layout may leave out; the others are set once Layout has
    /// run.
    /// </summary>
    private sealed class Components
    {
        public Button Button = null!;
        public Node Face = null!;
        public Label? DrawCountText;
        public Label? TitleText;
        public Image IconCurrency = null!;
        public Label TextConsumeType = null!;
        public Label ValueText = null!;
        public Label DrawLimitText = null!;
        /// <summary>
        /// Takes the place of Face while it shows; RefreshState keeps the two exclusive.
        /// </summary>
        public Node ShadowImage = null!;
        public Label ShadowText = null!;
        public Node ProvideFreeIcon = null!;
        public Label FreeCountText = null!;
        public Node PieceIcon = null!;
        public Label PieceCountText = null!;
        public Image IconStampFree = null!;
        public Image IconStampPurchase = null!;
        public Image? IconNew;
        public Image? IconVideo;
    }
}
