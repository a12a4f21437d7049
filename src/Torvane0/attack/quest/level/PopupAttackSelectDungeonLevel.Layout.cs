/*
 * Builds the level popup's controls and keeps those that Refresh later fills, shows or hides.
 * All-out wars and other dungeons share this one tree: the war's parts, such as the boss's bar and
 * the power row, are built in either case, and Refresh turns them on or off by dungeon. The
 * controls are null until Layout has run, so nothing may use them earlier.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupAttackSelectDungeonLevel
{
    private ImageRefresher _banner = null!;
    /// <summary>
    /// Index 0 is the all-out war's selector and index 1 the other dungeons'; RefreshSelectors
    /// relies on this order.
    /// </summary>
    private AttackSelectDungeonLevelView[] _selectorViews = [];
    private AttackAllOutWarProgressView _progressView = null!;
    /// <summary>
    /// Holds the whole reward row, so that hiding or flashing it acts on the texts and the
    /// thumbnail together.
    /// </summary>
    private Node _scaledObjects = null!;
    private RewardThumbnail _rewardThumbnail = null!;
    private Label _textClearReward = null!;
    private Label _textReward = null!;
    private Node _warPower = null!;
    private Label _textBlueCount = null!;
    private Label _textTotalPower = null!;
    private GatherBonusAppeal _gatherBonusAppeal = null!;
    private AttackAllOutWarTicketCountView _ticketCountView = null!;
    private Label _textRemainCount = null!;
    private Label _textNeedTicket = null!;
    private Image _imageVideo = null!;
    private LockMask _lockMask = null!;
    private AttackAdSkipIcon _attackAdSkipIcon = null!;

    protected override Node Layout()
    {
        _selectorViews = [Node.Create(new AttackSelectDungeonLevelView("難易度")), Node.Create(new AttackSelectDungeonLevelView("レベル"))];
        // Arguments are evaluated in order, so StartButton has set _OkButton by the time
        // AttackAdSkipIcon receives it; swapping the two would pass on a button that Layout has
        // not set yet.
        return Dialog(
            title: _Title = Heading(),
            body: Column(
                _banner = Node.Create<ImageRefresher>().Sized(528, 164)
                    .Holding(_Description = Outlined(size: Theme.TextSmall).Aligned(Anchor.Left).At(Anchor.Left, 24)),
                _selectorViews[0],
                _selectorViews[1],
                _progressView = Node.Create<AttackAllOutWarProgressView>(),
                Well(_scaledObjects = Row(
                    _textClearReward = Line().Tinted(Theme.Amber),
                    _rewardThumbnail = Node.Create<RewardThumbnail>().Sized(104),
                    _textReward = Outlined())),
                _warPower = Row(
                    Pill(Caption("ヴォルゲ数"), _textBlueCount = Line()),
                    Pill(Caption(AttackTotalAttackValueType.All.Name()), _textTotalPower = Line())),
                _gatherBonusAppeal = AttackWarBonus.Appeal(),
                Row(
                    _ticketCountView = Node.Create<AttackAllOutWarTicketCountView>(),
                    _textNeedTicket = Line(),
                    Pill(Caption("今日の残り回数"), _textRemainCount = Line()))),
            buttons: [StartButton(), _attackAdSkipIcon = Node.Create(new AttackAdSkipIcon(_OkButton))],
            close: _NoButton = CloseButton(),
            width: 608);
    }

    private Button StartButton() => _OkButton = TextButton(Tone.Amber, "挑戦", _imageVideo = Icon("Video"))
        .Wide(336).Holding(_lockMask = Node.Create(new LockMask(default)));
}
