/*
 * Builds the menu's dialog and keeps the labels, images and buttons that change later. The other
 * half of the class fills them: Refresh and RefreshHardMode set texts and marks, and OnStart
 * attaches the taps.
 */
namespace Torvane0.Run.Outgame;

partial class PopupRunMain
{
    /// <summary>
    /// Used for the height of the list, three rows and 40 more or 301 in all, and for the rows
    /// themselves in Select, so both change together.
    /// </summary>
    private const float RowHeight = 87;

    private Label _textTerm = null!, _textCoin = null!, _textTicket = null!, _textHardMask = null!;
    private ImageRefresher _imageLogo = null!;
    private Button _btnNormal = null!, _btnHard = null!;
    private Image _imageNormalLine = null!, _imageHardLine = null!, _imageNotiNormal = null!, _imageNotiHard = null!;
    private Node _imageHardMask = null!;
    private RecyclingList _scroller = null!;

    protected override Node Layout() => Dialog(
        title: Heading("ヴォルゲラン"),
        body: Column(
            _imageLogo = Node.Create<ImageRefresher>().Sized(504, 176),
            _textTerm = Caption(),
            Row(
                CurrencyPill(RunImage.Of(RunImageType.Token, 48), _textCoin = Outlined("0"), 236),
                CurrencyPill(Icon("Icons/Reward/RunTicket"), _textTicket = Outlined("0"), 236)).Gap(Theme.Margin),
            Row(
                _btnNormal = ModeButton("ノーマル", Tone.Teal, out _imageNormalLine).Holding(_imageNotiNormal = Notice()),
                _btnHard = ModeButton("ハード", Tone.Rose, out _imageHardLine).Holding(
                    _imageNotiHard = Notice(),
                    _imageHardMask = HardMask())),
            _scroller = ScrollList().Fixed(3 * RowHeight + 40),
            Node.Create(new TreasureSearch(TreasureSearchType.Run, isNarrow: true))).Gap(12),
        buttons:
        [
            _FourthButton = TextButton(Tone.Violet, "ボーナス", RunImage.Of(RunImageType.BonusButton, 48)),
            _ThirdButton = TextButton(Tone.Amber, "ショップ", Icon("Outgame/Run/Shop")),
        ],
        close: _NoButton = CloseButton());

    /// <summary>
    /// The coloured picture lies over the well and under the caption. It is handed out because
    /// Refresh shows it only on the button of the chosen mode.
    /// </summary>
    private static Button ModeButton(string text, Tone tone, out Image mark) => Tappable(Box(
        244, Theme.TouchSize,
        Sliced("UI/Kit/Well").Filling(),
        mark = Sliced($"UI/Button/{tone}").Filling(),
        Outlined(text).At(Anchor.Center)));

    /// <summary>
    /// Covers the hard button while that mode is locked; RefreshHardMode writes the reason into the
    /// label.
    /// </summary>
    private Node HardMask() => Cover(Column(
        Row(Icon("Lock", 24), Line("ハード", Theme.TextSmall).Tinted(Theme.Rose)).Gap(4),
        _textHardMask = Line(size: Theme.TextSmall).Wide(216)).Gap(0)).Tinted(Theme.Ink);

    /// <summary>
    /// Starts hidden, until a refresh decides whether there is something to point out.
    /// </summary>
    private static Image Notice() => Badge().At(Anchor.TopRight, -2, -2).Hidden();
}
