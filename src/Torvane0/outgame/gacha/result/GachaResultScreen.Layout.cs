/*
 * Builds the node tree of the result screen and fills the fields through which the rest of the
 * class drives it. The title, the summary, the list, the video offer and the buttons stand in one
 * root column that carries a shared CanvasGroup, so one flag locks them together. The share button
 * and the infinite animation lie beside that column, out of the flag's reach.
 */
namespace Torvane0.Outgame;

partial class GachaResultScreen
{
    private const int TopRarity = 4;

    /// <summary>
    /// Its Interactable also guards against a second action: leaving with delayed prizes and
    /// drawing for a video both turn it off while they wait, and LeaveAsync gives up when it finds
    /// it off.
    /// </summary>
    private readonly CanvasGroup _controls = new();
    private Node _root = null!;
    private Node _summary = null!;
    private Node _offer = null!;
    private Node _buttons = null!;
    private GachaResultScroller _scroller = null!;
    private ShareButton _btnShare = null!;
    private AttackAdSkipIcon _adSkipIcon = null!;
    private Button ToVideoRewardButton = null!;
    private Label ToVideoRewardButtonTitle = null!;
    private Label ToVideoRewardButtonDescription = null!;
    private Button ToGachaTopButton = null!;
    private Button ToHomeButton = null!;

    protected override Node Layout() => FullScreen(
        Blocker(Theme.Ink),
        Backdrop("Backgrounds/Lobby"),
        _root = Column(
                Ribbon(Node.Create<TextTitleGachaResult>().GetComponent<Label>()!).Wide(424),
                _summary = Summary(),
                _scroller = Node.Create<GachaResultScroller>(),
                _offer = VideoOffer(),
                _buttons = Buttons())
            .Named("Root").Padded(Theme.Margin, Theme.Margin).Filling().With(_controls).With(new Animator(Motion.FadeIn)),
        _btnShare = Node.Create<ShareButton>().At(Anchor.TopRight, -12, -20).Hidden(),
        Node.Create<GachaInfiniteResultAnimation>());

    /// <summary>
    /// The pills run from the rarest down: i goes from 0 to 3, so TopRarity - i gives 4, 3, 2, 1.
    /// </summary>
    private static Node Summary() => Column(
        Box(560, 88, Node.Create<TextResultConsecutiveTapMaxScore>().At(Anchor.Center)),
        Row([.. Enumerable.Range(0, TopRarity).Select(i => RarityCount(TopRarity - i))]).Gap(6)).Gap(4);

    private static Node RarityCount(int rarity) =>
        Pill(StarRow(rarity, rarity, 20), Node.Create(new TextResultGachaResultRarityCount(rarity))).Gap(4).Padded(14, 0);

    private Node VideoOffer()
    {
        // Has to be made before the row below, since the skip icon takes the button in its
        // constructor.
        ToVideoRewardButton = FaceButton(Tone.Teal, Icon("Video"), ToVideoRewardButtonTitle = Outlined(size: Theme.TextLarge));
        return Column(
            Row(ToVideoRewardButton, _adSkipIcon = Node.Create(new AttackAdSkipIcon(ToVideoRewardButton))),
            Pill(ToVideoRewardButtonDescription = Line(size: Theme.TextSmall)).Tall(36)).Gap(4).Named("Offer");
    }

    /// <summary>
    /// Holds the buttons of all modes at once. Of these, the class itself switches only the two
    /// that it keeps in fields, and Refresh shows them in Normal mode alone.
    /// </summary>
    private Node Buttons() => Column(
        Row(
            ToHomeButton = QuietButton("ホームへ").Wide(280),
            ToGachaTopButton = PrimaryButton("ガチャTOPへ").Wide(280),
            Node.Create<ButtonGachaInfinite_Result_Next>(),
            Node.Create<ButtonGachaInfinite_Result_End>(),
            Node.Create<ButtonGachaInfinite_Result_Back>(),
            Node.Create<ButtonGachaInfinite_Result_Check>(),
            Node.Create<ButtonGachaInfinite_Result_Save>(),
            Node.Create<ButtonGachaInfinite_Result_Receive>()),
        Node.Create<ButtonGachaInfinite_Result_ToGachaTop>()).Gap(8);
}
