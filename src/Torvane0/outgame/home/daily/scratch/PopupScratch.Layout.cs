/*
 * Builds the scratch dialog and keeps the nodes that the rest of the class fills, switches or
 * listens to. What depends on tickets or on the term's limit is made here in a starting state and
 * set by Refresh once data arrives.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupScratch
{
    private ImageRefresher _imageLogo = null!;
    private Label _textTerm = null!;
    private Button _buttonToChallenge = null!;
    private Button _buttonExecute = null!;
    private Button _buttonVideo = null!;
    private Button _buttonHistory = null!;
    private Button _buttonHelp = null!;
    private ScrollView _scroll = null!;
    private Label _textTicketCount = null!;
    private Node _endComponents = null!;
    /// <summary>
    /// Kept as a whole row so that Refresh can switch it off in one step. A tap on a banner also
    /// closes the popup.
    /// </summary>
    private Node _banners = null!;

    /// <summary>
    /// The scratch button, the video button and the closing notice follow each other in the column,
    /// and Refresh leaves one of the three visible. The last two start hidden, so they do not show
    /// before there is data.
    /// </summary>
    protected override Node Layout() => Dialog(
        title: Heading("スクラッチくじ"),
        body: Column(
            _imageLogo = Node.Create<ImageRefresher>().Sized(504, 144),
            _textTerm = Caption(),
            _scroll = ScrollColumn().Fixed(296),
            _banners = Row(Node.Create(new HomeBanners(HomeBannersType.Scratch, 320) { OnTap = () => Hide() })),
            Row(Line("のこり"), CurrencyPill(Icon("Icons/Reward/ScratchTicket", 56), _textTicketCount = Outlined("0", Theme.TextLarge), 152)),
            _buttonExecute = PrimaryButton("けずる").Wide(360),
            _buttonVideo = VideoButton("動画で1枚もらう").Hidden(),
            _endComponents = Well(Outlined("今回のくじは終了しました")).Hidden(),
            Row(
                _buttonHistory = SmallButton("履歴", Tone.Violet),
                _buttonHelp = SmallButton("あそびかた", Tone.Violet),
                _buttonToChallenge = SmallButton("チャレンジ", Tone.Violet))).Gap(12),
        close: _NoButton = CloseButton());
}
