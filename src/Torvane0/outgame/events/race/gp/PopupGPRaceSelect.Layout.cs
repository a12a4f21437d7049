/*
 * Builds the grand prix hub and keeps the parts that the rest of the class fills and wires. It
 * stacks the teaser, the player's points and tickets, the next reward, the rank row and a treasure
 * search above the two entry buttons. The teaser and reward rows are shared with the race popup
 * through RaceKit.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupGPRaceSelect
{
    private Label _textTerm = null!;
    /// <summary>
    /// Starts at "0", which stays on show if no event is running, because Refresh then returns
    /// early.
    /// </summary>
    private Label _textRacePt = null!;
    private Label _textTicket = null!;
    private Label _textNextRewardPt = null!;
    /// <summary>
    /// Starts as a dash, the same text RefreshRank writes for a player without a time.
    /// </summary>
    private Label _textCurrentRank = null!;
    private Label _textBestTime = null!;
    private ImageRefresher _imageHeader = null!;
    private Image _imageRewardNoti = null!;
    private RewardThumbnail _rewardThumb = null!;
    private Button _buttonHelp = null!;
    private Button _buttonRaceRewards = null!;
    private Button _buttonRanking = null!;
    /// <summary>
    /// Carries a mask text besides its button; RefreshGpButton writes the next start there.
    /// </summary>
    private ButtonCovered _buttonGp = null!;
    private ButtonCovered _buttonQualify = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("グランプリ"),
        body: Column(
            RaceKit.Teaser(out _imageHeader, out _textTerm).Holding(
                _buttonHelp = IconButton("Icons/Menu/Help", size: Theme.TouchSize).Named("Help").At(Anchor.TopLeft, -12, 12)),
            Row(
                Amount("Icons/Mode/RaceGP", "GPポイント", _textRacePt = Line("0")),
                Amount("Icons/Reward/RaceGPTicket", "GPチケット", _textTicket = Line("0"))).Gap(8).Stretched(),
            RaceKit.NextReward(out _rewardThumb, out _textNextRewardPt, out _buttonRaceRewards, out _imageRewardNoti),
            ListRow(
                Icon("Icons/Menu/Clock"),
                Column(Caption("順位とベストタイム"), Row(_textCurrentRank = Line(" - "), _textBestTime = Line())).Gap(0).Growing(),
                _buttonRanking = SmallButton("ランキング", Tone.Violet)),
            Node.Create(new TreasureSearch(TreasureSearchType.RaceGP, isNarrow: true))).Gap(8),
        buttons:
        [
            Column(
                _buttonGp = Node.Create(new ButtonCovered(PrimaryButton("GPレースに参加する").Wide(504))).Named("Gp"),
                _buttonQualify = Node.Create(new ButtonCovered(SecondButton("予選でチケットを集める").Wide(504))).Named("Qualify")).Gap(8),
        ],
        close: _NoButton = CloseButton());

    /// <summary>
    /// Two of these at 248 with a gap of 8 make 504, the width of the entry buttons below.
    /// </summary>
    private static Node Amount(string icon, string name, Label amount) =>
        ListRow(Icon(icon), Column(Caption(name), amount).Gap(0).Growing()).Wide(248);
}
