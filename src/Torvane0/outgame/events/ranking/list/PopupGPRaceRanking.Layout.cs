/*
 * Lays out the ranking popup: a banner row, the term, the player's own standing, and a list that
 * also holds the vacancy text, the failure text and the spinner. Refresh and LoadAsync switch
 * these on and off. The banner row starts hidden, and Refresh reaches it as the image's parent, so
 * the image has to stay its direct child.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupGPRaceRanking
{
    /// <summary>
    /// Protected, since PopupAttackAllOutWarRanking writes the rank in its own wording.
    /// </summary>
    protected Label _textRank = null!;

    private Button _buttonRewards = null!;
    private Label _textTerm = null!;
    private Label _textBestTime = null!;
    private ImageRefresher _imageRefresher = null!;
    private RecyclingList _scroller = null!;
    private Node _vacancy = null!;
    private Node _failure = null!;
    private Node _spinner = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Row(_imageRefresher = Node.Create<ImageRefresher>().Sized(504, 156), GoldText("ランキング", Theme.TextTitle).At(Anchor.Left, 32))
                .Hidden(),
            _textTerm = Caption(),
            Card(Row(
                Icon("Icons/Menu/Ranking", 64),
                Column(_textRank = GoldText(size: Theme.TextLarge), _textBestTime = Line()).Gap(0).Growing(),
                _buttonRewards = SmallButton("報酬一覧", Tone.Teal).Named("Rewards")).Gap(8)).Padded(Theme.Gap, 12),
            _scroller = ScrollList().Fixed(480).Holding(
                _vacancy = RankingKit.Vacancy("表彰台にはまだ空きがあります").At(Anchor.Bottom, 0, 40),
                _failure = RankingKit.Failure().At(Anchor.Center),
                _spinner = Spinner().At(Anchor.Center))).Gap(8),
        buttons: [_NoButton = QuietButton()]);
}
