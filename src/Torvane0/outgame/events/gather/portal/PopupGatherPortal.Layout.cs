/*
 * Builds the portal dialog's node tree and keeps hold of the widgets that change later. Layout
 * assigns the fields while it composes the tree, either in place or through out parameters, so
 * nothing may touch them before it has run. The figures start as "-", and Refresh in the same
 * class puts in the event's real values.
 */
namespace Torvane0.Outgame.Gather;

partial class PopupGatherPortal
{
    private Label _textLabelOwned = null!;
    private Label _textTerm = null!;
    private Label _textToken = null!;
    private Label _textRanking = null!;
    private Label _textCopyRight = null!;
    private Button _buttonHelp = null!;
    private Button _buttonShop = null!;
    private Button _buttonBingo = null!;
    private ButtonGatherPortal _buttonGatherMain = null!;
    private ButtonGatherPortal _buttonRanking = null!;
    private ButtonGatherPortal _buttonChallenge = null!;
    private ButtonGatherPortal _buttonTower = null!;
    private HomeBanners _homeBanners = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("メダルイベント"),
        body: Column(
            GatherKit.Teaser(out _textTerm, out _buttonHelp),
            Row(
                Figure(GatherKit.Medal(48), _textLabelOwned = Caption("所持数"), out _textToken),
                Figure(Icon("Icons/Menu/Crown"), Caption("現在の順位"), out _textRanking)),
            Row(_buttonGatherMain = Door("", "Medal"), _buttonRanking = Door("ランキング報酬", "Ranking")),
            Row(_buttonChallenge = Door("イベントミッション", "Challenge"), _buttonTower = Door("試練の塔", "Tower")),
            Row(Node.Create<ButtonShowGatherBonusPopup>(), _homeBanners = Node.Create(new HomeBanners(HomeBannersType.GatherPortal, 312)))
                .Gap(48),
            _textCopyRight = Caption().Hidden()).Gap(12),
        buttons:
        [
            Row(
                _NoButton = QuietButton(),
                _buttonShop = SecondButton("ショップへ").Named("Shop"),
                _buttonBingo = SecondButton("ビンゴへ").Named("Bingo").Hidden()),
        ]);

    private static ButtonGatherPortal Door(string title, string name) => Node.Create(new ButtonGatherPortal(title)).Named(name);

    /// <summary>
    /// Creates the value label inside the tree and also hands it out, so the caller can rewrite the
    /// "-" later.
    /// </summary>
    private static Node Figure(Node icon, Label name, out Label value) =>
        ListRow(icon, Column(name, value = GoldText("-", Theme.TextLarge)).Gap(0).Growing()).Padded(Theme.Gap, 4).Wide(244);
}
