/*
 * Shows single widgets, countdowns and popups of the match display without starting a match. Over
 * puts a piece in front of the backdrop, Count does so with a prefab, and Notice opens a popup
 * over the bare backdrop. The Frames of a page pick the moment, which is how two pages can share
 * StartCountDown.
 */
namespace Torvane0.Playtest;

/// <summary>The pieces of a match's display, apart from any match.</summary>
internal static class HudPages
{
    [Gallery("hud/StartCountDown", Frames = 55)]
    public static void CountDown(ScriptRun run) => Count(PrefabsType.StartCountDown);

    [Gallery("hud/StartCountDownWolf", Frames = 100)]
    public static void CountDownWolf(ScriptRun run) => Count(PrefabsType.StartCountDownWolf);

    [Gallery("hud/StartRaceCountDown", Frames = 150)]
    public static void CountDownRace(ScriptRun run) => Count(PrefabsType.StartRaceCountDown);

    /// <summary>
    /// The same countdown as on the first page, 196 - 55 = 141 frames further on.
    /// </summary>
    [Gallery("hud/go", Frames = 196)]
    public static void Go(ScriptRun run) => Count(PrefabsType.StartCountDown);

    [Gallery("hud/panels")]
    public static void Panels(ScriptRun run)
    {
        var (exit, flag, log) = (Node.Create<ExitSearch>(), Node.Create<BigFlagNavigation>(), Node.Create<GameLogController>());
        var item = Node.Create<ButtonRaceItem>();
        exit.Text.Text = "ゲートから脱出";
        exit.Refresh(new GridCell(1, 1), new GridCell(4, 4));
        flag.Refresh(1, 2, 1);
        // The other ButtonRaceItem in the row below gets no item, so the button is seen in both
        // states.
        item.Refresh(TreasureType.RaceGoalKey);
        log.AddLog("[死亡] ".SetColor("yellow") + "ひなた");
        log.AddLog("こはくが青カギを見つけた！", ChatColorType.Yellow);
        Over(Column(
            Row(Placed(PrefabsType.BlueCounter), Placed(PrefabsType.RemainTime)),
            Row(Placed(PrefabsType.MissionPanelLeft), flag),
            Row(exit, Node.Create<ReviveSearch>()),
            Space(16),
            Box(200, 80, PrefabsType.WolfMissionPanelLeft.InstantiateThis()!.At(Anchor.TopLeft)),
            Node.Create<RaceTimer>(),
            Row(item, Node.Create<ButtonRaceItem>(), Node.Create<ButtonMeeting>()),
            log).At(Anchor.Center));

        static Node Placed(PrefabsType type) => Box(200, 44, type.InstantiateThis()!.At(Anchor.Center));
    }

    [Gallery("hud/WordSelector", Frames = 30)]
    public static void Words(ScriptRun run)
    {
        var selector = Node.Create<WordSelector>();
        // One button for each background above 0: words with BgType 0, 2, 2 and 3 give two
        // buttons. The query runs only when the column below spreads it.
        var fancy = MasterDatas.List<EmotionWordEntity>().Where(word => word.BgType > 0).DistinctBy(word => word.BgType).Select(word =>
        {
            var button = Node.Create<WordButton>();
            button.Show(word);
            return button.Node;
        });
        Over(Row(selector, Column([.. fancy])).Gap(64).At(Anchor.Center, 0, -200));
        selector.Show();
    }

    /// <summary>
    /// Takes no ScriptRun, like Escaped below, so it is drawn before the game has started and
    /// cannot count on its bundles.
    /// </summary>
    [Gallery("hud/winner", Frames = 40)]
    public static void Winner()
    {
        var layer = Node.Create<WatchLayer>();
        Over(layer);
        layer.ShowWinner("こはく", VorgelGameMode.Vs100.GetFinishText(), () => { });
    }

    [Gallery("hud/escaped", Frames = 60)]
    public static void Escaped() => Over(Node.Create<EscapeCheer>().Filling());

    /// <summary>
    /// Brings no backdrop of its own, as the runner adds one behind a lone popup.
    /// </summary>
    [Gallery("hud/PopupPractice")]
    public static void Practice(ScriptRun run) => BasePopup.Open<PopupPractice>()!.Init("れんしゅう", "", "", "はじめる", null, null);

    [Gallery("hud/PopupGoalNotify")]
    public static void Goal(ScriptRun run) => Notice<PopupGoalNotify>();

    [Gallery("hud/PopupTowerNotify")]
    public static void Gate(ScriptRun run) => Notice<PopupTowerNotify>();

    /// <summary>
    /// Loads another scene instead of placing a piece, so the runner adds no backdrop and the 260
    /// frames pass in that scene.
    /// </summary>
    [Gallery("hud/Horror", Frames = 260)]
    public static void Horror(ScriptRun run) => SceneType.Horror.Load();

    private static void Over(Node? piece) => UiPages.Show(Backdrop(), piece);

    /// <summary>
    /// A prefab that gives null leaves just the backdrop, since Over accepts null.
    /// </summary>
    private static void Count(PrefabsType type) => Over(type.InstantiateThis()?.Filling());

    private static void Notice<T>() where T : BasePopup
    {
        Over(null);
        BasePopup.Open<T>();
    }
}
