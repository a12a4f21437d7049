/*
 * Builds the ranking screen: three tabs for the kind of ranking, a card with the player's
 * standing, two buttons for the mode, and the scrolled list. ChangeRankingType and the methods it
 * calls write to the fields set here, so Layout has to run first. The two sorts of tab mark the
 * choice differently: a kind tab shows or hides its Line, while a mode tab keeps it and changes
 * its colour.
 */
namespace Torvane0.Outgame;

/// <summary>A tab, and the mark that shows while it is the chosen one.</summary>
public readonly record struct RankingTabButton(Button Button, Image Line);

partial class RankingScreen
{
    /// <summary>
    /// Also part of the row pitch in CentreOnAsync, so the gap in the list and the scroll position
    /// have to share this value.
    /// </summary>
    private const float RowGap = 8;

    private static readonly Color ActiveLine = Color.Hex(0x7d9ee0);
    private static readonly Color InactiveLine = Color.Hex(0x7d7d7d);

    private RankingTabButton _rankingTabButtonSeason;
    private RankingTabButton _rankingTabButtonDravikFive;
    private RankingTabButton _rankingTabButtonTotal;
    private Image _imageMyRank = null!;
    private Label _textMyRank = null!;
    private Label _textTerm = null!;
    private Label _textBattleCount = null!;
    private Label _textScore = null!;
    private Button _btnRankDetail = null!;
    private Button _btnRankHistory = null!;
    private Button _btnRankRewardList = null!;
    private Button _btnTop = null!;
    private Button _btnSelf = null!;
    private ScrollView _scroll = null!;
    private Node _scrollContent = null!;
    private Node _vacancy = null!;
    private Node _failure = null!;

    /// <summary>
    /// Built anew on each read, because the tabs are structs that Layout sets; an array made
    /// earlier would hold empty copies.
    /// </summary>
    private (RankingType Kind, RankingTabButton Tab)[] Tabs =>
    [
        (RankingType.Season, _rankingTabButtonSeason),
        (RankingType.DravikFive, _rankingTabButtonDravikFive),
        (RankingType.Total, _rankingTabButtonTotal),
    ];

    /// <summary>
    /// Finds the mark by the node name "Line", which ModeTab gives it. A button without a label
    /// only has its mark tinted.
    /// </summary>
    public static void RefreshBtnLineColor(Button btn, bool isActive)
    {
        btn.Node.Find("Line")!.Tinted(isActive ? ActiveLine : InactiveLine);
        btn.Label?.Color = isActive ? Theme.Cream : Theme.Muted.WithAlpha(0.6f);
    }

    /// <summary>
    /// The two messages stand beside _scrollContent, not in it, so clearing the rows leaves them in
    /// place.
    /// </summary>
    protected override Node Layout() => ScreenFrame(
        Heading("ランキング"),
        Column(
            Row(
                Sliced("UI/Kit/Field").Filling(),
                KindTab("シーズン", out _rankingTabButtonSeason),
                KindTab("ドラヴィクV", out _rankingTabButtonDravikFive),
                KindTab("累計", out _rankingTabButtonTotal)).Gap(0).Padded(5),
            Standing(),
            Row(_btnTop = ModeTab("上位").Named("Top"), _btnSelf = ModeTab("自分の周辺").Named("Self")),
            _scroll = ScrollColumn(
                _scrollContent = Column().Gap(RowGap),
                _vacancy = RankingKit.Vacancy("表彰台にはまだ空きがあります"),
                _failure = RankingKit.Failure()))
            .Gap(8),
        backdrop: "Backgrounds/Menu");

    /// <summary>
    /// The button goes into the tree, while the out value keeps its mark at hand, so that
    /// ChangeRankingType needs no lookup by name.
    /// </summary>
    private static Button KindTab(string text, out RankingTabButton tab)
    {
        var line = Sliced($"UI/Button/{Tone.Amber}").Named("Line").Filling();
        tab = new(Tappable(Row(line, Outlined(text)).Padded(12, 0).Tall(Theme.TouchSize).Growing().Named("Tab")), line);
        return tab.Button;
    }

    private static Button ModeTab(string text) =>
        Tappable(Row(Outlined(text), Block(InactiveLine).Named("Line").Across(Anchor.Bottom, 4)).Tall(Theme.TouchSize).Growing());

    private Node Standing() => Card(
        Row(
            Showcase(_imageMyRank = Icon(size: 104), 136),
            _textMyRank = GoldText(size: Theme.TextLarge).Growing(),
            Column(_textScore = Outlined(), _textBattleCount = Line().Tinted(Theme.Muted)).Gap(4).Aligned(Anchor.Left).Wide(200)),
        _textTerm = Caption(),
        Row(
            _btnRankDetail = SmallButton("詳細", Tone.Violet).Named("Detail"),
            _btnRankHistory = SmallButton("履歴", Tone.Violet).Named("History"),
            _btnRankRewardList = SmallButton("報酬一覧", Tone.Teal).Named("Rewards"))).Gap(4).Padded(20, 12);
}
