/*
 * Builds the node tree of the match display and keeps the nodes that the rest of the class fills
 * or switches. One Layout serves three variants: PracticeCanvas and BossCanvas set _variant on the
 * new controller, and a plain one is Match. Fields are assigned inside the tree expression, so
 * they are null until Layout has run, and the order of arguments is also the order of drawing.
 * Many parts start hidden, and the Init and refresh methods show those that the mode needs.
 */
namespace Torvane0.Ingame;

[Prefab(PrefabsType.IngameCanvas)]
partial class CanvasController
{
    /// <summary>
    /// Lower than HudOrder on the same sorting layer, so what floats over characters is drawn
    /// beneath the rest of the display.
    /// </summary>
    public const int FloatingOrder = 97;
    private const int HudOrder = 99;
    private const float Edge = 10;
    private const float Spacing = 6;
    private const float CommandsY = 300;

    private readonly AttComponents _attComponents = new();
    private Variant _variant;
    private PopupItemController popupTreasure = null!;
    private IngameHeaderUI _header = null!;
    private Node _namePlates = null!;
    private Node _survivors = null!;
    private Slider surviveSlider = null!;
    private Label _textSurvivorCount = null!;
    private Label _textMaxSurvivorCount = null!;
    private Label _towerMission = null!;
    private Label _weekdayTreasureCount = null!;
    private Label _weekdaySkinRate = null!;
    private Label _ruinKeyText = null!;
    private Image warpBg = null!;
    private TeamGauge _teamGauge = null!;
    private BigFlagNavigation _bigFlagNavi = null!;
    /// <summary>
    /// The two holders for commands; SetupCommand picks one by side.
    /// </summary>
    private Node _wordSelectorContainerLeft = null!;
    private Node _wordSelectorContainerRight = null!;
    /// <summary>
    /// Empty until InitLeftUpperUIs puts in the panel of the mode.
    /// </summary>
    private Node _leftUpper = null!;
    private Node _leftLower = null!;
    private Node _rightMenu = null!;
    /// <summary>
    /// The last layer of the canvas, so the countdown and the escape animation lie over everything
    /// else in it.
    /// </summary>
    private Node _front = null!;
    /// <summary>
    /// Exists only in the boss variant; elsewhere it stays null and switching it does nothing.
    /// </summary>
    private Node? _treasureHint;
    private WatchLayer _watch = null!;
    private DravikFive _dravikFive = null!;
    private BaseAnimator _dravikFiveAnimator = null!;

    /// <summary>
    /// Match comes first and so is the default of an unset _variant.
    /// </summary>
    private enum Variant { Match, Practice, Boss }

    public Canvas CurCanvas { get; private set; } = null!;

    /// <summary>The parent of all that floats over the field.</summary>
    public Node CharaUICanvas { get; private set; } = null!;

    /// <summary>The layer of the skill check, of watching and of the result.</summary>
    public Node NotSafeAreaBack { get; private set; } = null!;

    protected override Node Layout()
    {
        // Must come before the canvas, because Header places these widgets through LeftSide and
        // RightSide. The inset of 98 is a cell's width of 96 and the gap of 2, which sets the
        // overflow column beside the first.
        _dravikFive = new DravikFive(
            Node.Create<DravikFiveMain>().Hidden(),
            Node.Create<DravikFiveDoorOpen>().Hidden(),
            Node.Create<ReviveSearch>().Hidden(),
            Node.Create<ExitSearch>().Hidden(),
            Layers(MemberColumn().Padded(new Insets(98, 0, 0, 0)), MemberColumn()).Aligned(Anchor.TopLeft).Named("Members").Hidden());

        // Later arguments are drawn over earlier ones, so moving a line changes what covers what.
        // A null entry stands for a part that this variant lacks.
        CurCanvas = Canvas.Create(nameof(CanvasController), DrawSpace.Camera, HudOrder,
            // The names lie lowest: where they meet, a prompt, a gauge or a timer matters more.
            CharaUICanvas = FullScreen(_namePlates = FullScreen().Named("Names")).Named("CharaUI")
                .With(new Canvas { SortingLayer = SortingLayer.UI, SortingOrder = FloatingOrder }),
            warpBg = Sliced("UI/Hud/Warp").Named("Warp").Filling().Hidden().With(new Animator(Motion.FadeIn)),
            Node.Create<GamePadController>(),
            _header = Header(),
            TowerService.IsQuizTower ? FullScreen(Node.Create<QuizView>(), Node.Create<QuizService>()).Named("Quiz") : null,
            Commands(),
            Node.Create<ProgressBarController>(),
            popupTreasure = Node.Create<PopupItemController>(),
            _variant == Variant.Practice ? Node.Create<ResourceDLScreen>().At(Anchor.Top, 0, -Theme.Gap) : null,
            _variant == Variant.Boss ? FullScreen(_treasureHint = TreasureHint()).Named("SizeFitterContent") : null,
            NotSafeAreaBack = FullScreen(_watch = Node.Create<WatchLayer>().Named("Watch").Hidden()).Named("SizeFitter"),
            _front = FullScreen(_dravikFiveAnimator = Node.Create<EscapeCheer>().Hidden()).Named("NotSafeArea_Front"));
        // The same layer as CharaUICanvas, without which the two sorting orders could not be
        // compared.
        CurCanvas.SortingLayer = SortingLayer.UI;
        return CurCanvas;
    }

    /// <summary>
    /// Adds the download screen; Header switches the read-outs off for this variant.
    /// </summary>
    [Prefab(PrefabsType.RDLCanvas, BuiltIn = true)]
    private static Node PracticeCanvas() => Node.Create(new CanvasController { _variant = Variant.Practice });

    [Prefab(PrefabsType.ExStageCanvas)]
    private static Node BossCanvas() => Node.Create(new CanvasController { _variant = Variant.Boss });

    private static Node TreasureHint() => Hud.Plate(Icon("Icons/Menu/Chest", 56), Outlined(size: Theme.TextLarge).Growing())
        .Sized(Theme.DialogWidth, 80).Named("SelectTreasureBox").At(Anchor.Top, 0, -320).Hidden();

    private IngameHeaderUI Header()
    {
        // The three parts are built in the practice variant too, since they assign fields that
        // other methods use. Only the node around them is switched off.
        var readOuts = FullScreen(LeftSide(), RightSide(), Notes());
        readOuts.Active = _variant != Variant.Practice;
        // Lets touches through to what lies beneath, so the read-outs do not block play.
        return FullScreen(readOuts).Named("Header").With(new CanvasGroup { BlocksRaycasts = false }).AddComponent<IngameHeaderUI>();
    }

    private Node LeftSide()
    {
        // The tally is kept in a field because it is handed to MainTimers below, which places it.
        _survivors = Hud.Tally(
            "Icons/Menu/Human",
            _textSurvivorCount = Outlined(size: Theme.TextTitle),
            _textMaxSurvivorCount = Outlined(),
            surviveSlider = Gauge(Theme.Rose, 12));
        // The valve counter and the open door share a row, as RefreshDravikFiveMainTimer shows one
        // or the other.
        return Column(
            Row(Node.Create(new MainTimers(_survivors)), _dravikFive.ValveCounter, _dravikFive.DoorOpen).Gap(0).Snug(),
            _leftUpper = Holder("LeftUpper"),
            _leftLower = Holder("LeftLower"),
            _dravikFive.MembersContent,
            Node.Create<GameLogController>()).Gap(Spacing).Aligned(Anchor.TopLeft).At(Anchor.TopLeft, Edge, -Edge);
    }

    /// <summary>
    /// Both plates start hidden. InitTower shows the first through the parent of _towerMission, and
    /// InitAtt the second.
    /// </summary>
    private Node Notes() => Column(
        Hud.Plate(Icon("Icons/Mode/Tower", 40), _towerMission = Outlined().Growing()).Sized(Screen.Width - 2 * Edge, 52).Hidden(),
        _attComponents.AttLimitArea = Hud.Plate(_attComponents.AttLimitText = Caption()).Snug().Hidden())
        .Gap(Spacing).At(Anchor.Bottom, 0, Edge).With(new HideOnResult());

    /// <summary>
    /// The race and Gati widgets are added to this column at run time and so come after those
    /// listed here.
    /// </summary>
    private Node RightSide() => _rightMenu = Column(
        Node.Create<IngameMoneyUI>(),
        Node.Create<IngameInfectionKillCountUI>(),
        Hud.Plate(_teamGauge = Node.Create<TeamGauge>()).Tall(68).Hidden(),
        _bigFlagNavi = Node.Create<BigFlagNavigation>().Hidden(),
        Figure("Icons/Menu/Chest", "宝箱", _weekdayTreasureCount = Outlined(), "個"),
        Figure("Icons/Menu/Skin", "スキン率", _weekdaySkinRate = Outlined(), "倍"),
        Hud.Plate(Icon("Textures/TreasureItem/RuinGoalKey", 32), _ruinKeyText = Outlined(size: Theme.TextSmall).Growing()).Hidden(),
        _dravikFive.ExitSearch,
        _dravikFive.ReviveSearch).Gap(Spacing).Aligned(Anchor.TopRight).Named("RightMenu").At(Anchor.TopRight, -Edge, -Edge);

    /// <summary>
    /// Boxes without size that serve as anchor points, mirrored left and right at the same height.
    /// </summary>
    private Node Commands() => FullScreen(
        _wordSelectorContainerLeft = Box(0, 0).Named("Left").At(Anchor.BottomLeft, Theme.Gap, CommandsY),
        _wordSelectorContainerRight = Box(0, 0).Named("Right").At(Anchor.BottomRight, -Theme.Gap, CommandsY))
        .Named("Commands").With(new HideOnResult());

    private static Node MemberColumn() => GridOf(1, new Vector2(96, 86)).Gap(2).Aligned(Anchor.TopLeft);

    /// <summary>
    /// The fixed size gives the holder its room while it is empty. With the pivot at the top left,
    /// an offset is measured from that corner.
    /// </summary>
    private static Node Holder(string name)
    {
        var holder = Box(Hud.SideWidth, Hud.RowHeight).Named(name);
        holder.Pivot = Anchor.TopLeft;
        return holder;
    }

    /// <summary>
    /// The value must stay a direct child of the plate: RefreshWeekdayTreasureIfNeeded shows the
    /// whole figure through the label's parent.
    /// </summary>
    private static Node Figure(string icon, string caption, Label value, string unit) =>
        Hud.Plate(Icon(icon, 32), Caption(caption), value.Aligned(Anchor.Right).Growing(), Caption(unit)).Hidden();

    /// <summary>The notice for a player who has refused tracking.</summary>
    private sealed class AttComponents
    {
        /// <summary>
        /// Both are set while Notes builds its plates, and InitAtt fills them later.
        /// </summary>
        public Node AttLimitArea { get; set; } = null!;
        public Label AttLimitText { get; set; } = null!;
    }
}
