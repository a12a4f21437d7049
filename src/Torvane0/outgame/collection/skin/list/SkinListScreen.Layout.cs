/*
 * Builds the collection's three tabs, each a button paired with its content, and the frame around
 * them. Every content starts hidden, and ChangeTab shows the one chosen. The worn skin, the way
 * home and the help button stay in view on each tab.
 */
namespace Torvane0.Outgame;

partial class SkinListScreen
{
    private Button _btnReturn = null!;
    private Button _btnHowTo = null!;
    private Label _textEvolveBookCount = null!;
    private TabGroup _tabButtonHuman = null!;
    private TabGroup _tabButtonGatiBattle = null!;
    private TabGroup _tabButtonBlue = null!;
    private HumanSkinListView _humanSkinListView = null!;
    private BlueSkinListView _blueSkinListView = null!;
    private GatiBattlePartySelectView _gatiBattlePartySelectView = null!;
    private SkinPicture _wornSkin = null!;
    /// <summary>
    /// The id of the skin that _wornSkin shows, kept so that RefreshWornSkin loads a picture only
    /// when the id differs. It starts at 0, so the first refresh draws any other id.
    /// </summary>
    private int _wornSkinId;

    /// <summary>
    /// Sets the order of the buttons in the bar. It reads the fields anew on each call, so Layout
    /// has to assign all three before using it.
    /// </summary>
    private TabGroup[] Tabs => [_tabButtonHuman, _tabButtonGatiBattle, _tabButtonBlue];

    protected override Node Layout()
    {
        _tabButtonHuman = new(
            TabType.Human, TabButton("Icons/Menu/Human", "スキン"), _humanSkinListView = Node.Create(new HumanSkinListView()));
        _tabButtonBlue = new(
            TabType.Blue, TabButton("Icons/Menu/Monster", "図鑑"), _blueSkinListView = Node.Create(new BlueSkinListView()));
        _tabButtonGatiBattle = new(
            TabType.GatiBattle, TabButton("Icons/Mode/Gati", "ガチバトル"),
            Column(_gatiBattlePartySelectView = Node.Create<GatiBattlePartySelectView>()).Growing());
        return StallFrame(
            "Outgame/Stalls/Wardrobe",
            Column([TabButtons([.. Tabs.Select(tab => tab.Button.Node)]), .. Tabs.Select(tab => tab.Content.Hidden())]),
            _wornSkin = Node.Create<SkinPicture>().Sized(140).At(Anchor.BottomLeft, 82, 14),
            GoldText("コレクション", Theme.TextTitle).At(Anchor.TopLeft, 296, -30),
            _btnReturn = IconButton("Textures/Outgame/Footer/footer_menu_icon_home", size: Theme.TouchSize)
                .Named("Return").At(Anchor.TopRight, -Theme.Margin, -22),
            _btnHowTo = SmallButton("スキンチェンジとは？", Tone.Teal).Wide(216).At(Anchor.BottomRight, -Theme.Margin, 12),
            // The header above shows the same count.
            _textEvolveBookCount = Outlined().Hidden());
    }

    private sealed record TabGroup(TabType Type, Button Button, Node Content)
    {
        /// <summary>
        /// ChangeTab shows this node under the selected button. A tab button without a child named
        /// Line would make it fail.
        /// </summary>
        public Node Line => Button.Node.Find("Line")!;
    }
}
