/*
 * Builds the detail screen's nodes: two emblem cards, a pyramid of titles, a list of plates and
 * the reward button. The three kinds of ranking share this one tree, and Init later shows only
 * what fits the focused one. The pyramid rows are made from Steps, and their node names are the
 * paths by which Init finds them again.
 */
namespace Torvane0.Outgame;

partial class RankingDetailScreen
{
    private static readonly (RankTypeDravikFive Band, string Places)[] Plates =
    [
        (RankTypeDravikFive.Rainbow, "1〜1999位"),
        (RankTypeDravikFive.Gold, "2000〜4999位"),
        (RankTypeDravikFive.Silver, "5000〜9999位"),
        (RankTypeDravikFive.Normal, "10000位〜"),
    ];

    private Label _textTitle = null!;
    private Label _textSeason = null!;
    private Label _textTotal = null!;
    private RankingDetailContent _season = null!;
    private RankingDetailContent _total = null!;
    private Node _pyramid = null!;
    private Node _dravikFive = null!;
    private Button _buttonReward = null!;

    protected override Node Layout() => ScreenFrame(
        Heading("ランク"),
        Column(
            _season = Node.Create(new RankingDetailContent(Outlined("シーズンランキング詳細", Theme.TextLarge), _textSeason = Caption())),
            _total = Node.Create(new RankingDetailContent(
                _textTitle = Outlined(size: Theme.TextLarge), _textTotal = Caption("すべてのシーズンのスコアの合計で競います"))).Hidden(),
            _pyramid = Column([.. Steps.Select(Step)]).Gap(4),
            _dravikFive = Column([.. Plates.Select(Plate)]).Gap(8).Hidden(),
            _buttonReward = SecondButton("報酬一覧").Named("Rewards")).Aligned(Anchor.Top),
        backdrop: "Backgrounds/Menu");

    /// <summary>
    /// The width grows with depth, from 316 for the first step to 316 + 6 * 42 = 568 for the
    /// seventh. The cell's label starts empty and the marker hidden; Init fills the one and shows
    /// the other on the player's own title.
    /// </summary>
    private static Node Step((RankTitle Title, string Cell, string Marker) step, int depth) => Row(
        Sliced("UI/Kit/Card").Filling(),
        Icon(step.Title.TexturePath(), 52),
        Outlined($"{step.Title}"),
        Spring(),
        Row(Line()).Snug().Named(step.Cell),
        Highlight().Named(step.Marker).Hidden().Holding(Chip("あなた", Theme.Rose).At(Anchor.TopLeft, -24, 12)))
        .Gap(8).Padded(Theme.Gap, 0).Sized(316 + depth * 42, 64).Named($"{step.Title}");

    private static Node Plate((RankTypeDravikFive Band, string Places) plate) =>
        ListRow(Icon(plate.Band.IconPath(), 88), Outlined(plate.Band.Title(), Theme.TextLarge), Spring(), Line(plate.Places));
}
