/*
 * Builds the challenge screen: passes and tabs on top, then the beginner banner, the strip of
 * sheets, the missions and the button that receives all. Nothing is chosen here. ArrangeFor later
 * shows or hides the passes, the banner and the strip to suit the selected tab.
 */
namespace Torvane0.Outgame;

partial class ChallengeScreen
{
    /// <summary>
    /// Also used by CentreOn to work out where a toggle lies, so the strip must be laid out with
    /// this same gap.
    /// </summary>
    private const float ToggleGap = 8;

    private ChallengeTabButton[] _tabButtons = [];
    private Node _verticalLayoutGroup = null!;
    private Node _passButtons = null!;
    private Node _bannerAttackBeginner = null!;
    private Node _toggleArea = null!;
    private ScrollView _togglesContent = null!;
    private Label _textTerm = null!;
    private Label _textCaution = null!;
    private Label _textProgressAll = null!;
    private ChallangeTab _pages = null!;
    private RecyclingList _scroller = null!;
    private Button _buttonReceiveAll = null!;

    /// <summary>
    /// The passes and tabs are anchored to the top, and the padding that ArrangeFor sets on the
    /// outer column keeps the rest clear of them.
    /// </summary>
    protected override Node Layout() => ScreenFrame(Heading("チャレンジ"), _verticalLayoutGroup = Column(
        Column(
            _passButtons = Row(
                Node.Create(new BattlePassButton(BattlePassType.Normal)),
                Node.Create(new BattlePassButton(BattlePassType.Wolf))).Gap(8),
            Tabs()).Gap(6).Wide(Screen.Width - 2 * Theme.Margin).At(Anchor.Top, 0, 8),
        _bannerAttackBeginner = AttackBeginnerBanner(),
        _toggleArea = Column(
            _togglesContent = ScrollRow(ChallengeToggle.Height + 8).Gap(ToggleGap).Padded(new Insets(0, 0, ToggleGap, 0)),
            _textTerm = Outlined(size: Theme.TextSmall).Tinted(Theme.Amber),
            _textCaution = Caption()).Gap(0),
        _pages = Node.Create(new ChallangeTab(_scroller = ScrollList())).Stretched().Growing(),
        _buttonReceiveAll = PrimaryButton("まとめて受け取る").Named("ReceiveAll").Tall(76)).Gap(4));

    private Node Tabs()
    {
        // Makes a button for each value of the enum, in its order. SetUpTabs decides which of them
        // show.
        _tabButtons = [.. Enum.GetValues<TabTypeChallenge>().Select(type => Node.Create(new ChallengeTabButton(type)))];
        return Row([Sliced("UI/Kit/Field").Filling(), .. _tabButtons.Select(tab => tab.Node)]).Gap(0).Padded(5);
    }

    /// <summary>
    /// The progress pill starts hidden. ReloadTextProgressAll switches the label's parent on and
    /// off, so the label must stay directly inside the pill.
    /// </summary>
    private Node AttackBeginnerBanner() => Box(
        592, 112,
        Sliced("Outgame/Missions/AttackBeginner").Filling(),
        Column(
            GoldText("7日間の初心者クエスト", Theme.TextLarge),
            Pill(_textProgressAll = Outlined(size: Theme.TextSmall)).Tall(36).Hidden()).Gap(0).At(Anchor.Center));
}
