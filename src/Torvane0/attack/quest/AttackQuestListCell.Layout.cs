/*
 * Builds the cell's node tree and keeps the parts that Refresh and OnStart work on later.
 */
namespace Torvane0.Outgame;

partial class AttackQuestListCell
{
    private ImageRefresher _imageBg = null!;
    private Image _imageBadge = null!;
    private Button _buttonMain = null!;
    private Button _buttonHelp = null!;
    private Node _warBonus = null!;
    private Label _textTitle = null!;
    private Label _textDescription = null!;
    private LockMask _lockMask = null!;
    private AttackQuestListRankingView _rankingView = null!;

    /// <summary>
    /// The help button stands beside the main button and not inside it, so it can still be pressed
    /// when Refresh disables the main one for a locked dungeon. The lock mask is created with a
    /// default argument and gets its delegate in OnStart. The bonus row starts hidden, until
    /// Refresh finds a bonus group on an unlocked dungeon.
    /// </summary>
    protected override Node Layout() => Box(
        592, 184,
        _buttonMain = Tappable(FullScreen(
            _imageBg = Node.Create<ImageRefresher>().Filling(),
            Column(
                    _textTitle = GoldText(size: Theme.TextTitle),
                    _textDescription = Outlined(size: Theme.TextSmall).Aligned(Anchor.Left))
                .Gap(4).Aligned(Anchor.Left).At(Anchor.TopLeft, 28, -24),
            _lockMask = Node.Create(new LockMask(default)))).Named("Main"),
        _rankingView = Node.Create<AttackQuestListRankingView>().At(Anchor.BottomLeft, 24, 12),
        _warBonus = Row(SmallButton("ボーナス", Tone.Teal).Wide(136).Named("Bonus").With(new ButtonGatherBonus(BonusEventType.AllOutWar)))
            .At(Anchor.BottomRight, -84, 12).Hidden(),
        _buttonHelp = IconButton("Help", size: Theme.TouchSize).Named("Help").At(Anchor.BottomRight, -12, 12),
        _imageBadge = Badge().At(Anchor.TopRight, -4, -4));
}
