/*
 * Builds the column of mode cards below the ranking banner and keeps the nodes that change or take
 * taps in fields. Layout gives the cards no action of their own: OnCreate attaches the taps, and
 * later sets the survival picture, its pitch and the Gati lock through these fields. Layout
 * therefore has to run before OnCreate.
 */
using static Torvane0.Online.QuestCard;

namespace Torvane0.Online;

partial class QuestSelectScreen
{
    private Button _buttonVs100 = null!;
    private Button _buttonGati = null!;
    private Button _buttonV = null!;
    private Button _buttonFriendMatch = null!;
    private QuestWolfButton _buttonWolf = null!;
    private ImageRefresher _imageRefreshVs100 = null!;
    private Label _survivalPitch = null!;
    /// <summary>
    /// Lies over the whole Gati card, and is active exactly when the button cannot be pressed.
    /// </summary>
    private Node _gatiLock = null!;

    protected override Node Layout() => FullScreen(
        Backdrop("Backgrounds/Menu"),
        Column(
                Node.Create<OutgameCommonHeaderRankingBanner>(),
                _buttonVs100 = Of(
                    Wide, 304, _imageRefreshVs100 = Node.Create<ImageRefresher>(),
                    Titles(GoldText(VorgelGameMode.Vs100.Title()!, 56), _survivalPitch = Outlined(), y: 44),
                    Streak(ConsecutiveWinGameMode.Survival)).Named("Survival"),
                _buttonV = Of(
                    Wide, 136, Scenery("five"),
                    Titles(Heading(VorgelGameMode.DravikFive.Title()!), Node.Create<DravikFiveTimeAttackText>())).Named("DravikFive"),
                _buttonGati = Of(
                    Wide, 200, Scenery("gati"),
                    Titles(Heading(VorgelGameMode.Gati.Title()!), Outlined("ヴォルゲになって戦え！", Theme.TextSmall), y: 42),
                    Streak(ConsecutiveWinGameMode.Gati),
                    _gatiLock = Cover(Icon("Lock"), Outlined(GatiLockText())).Filling(4)).Named("Gati"),
                Row(_buttonWolf = Node.Create<QuestWolfButton>(),
                    _buttonFriendMatch = Of(Narrow, 136, Scenery("friend"), Footnote("フレンド対戦")).Named("FriendMatch")).Gap(8))
            .Named("Wrapper").Gap(8).Filling(new Insets(0, Theme.HeaderHeight, 0, Theme.FooterHeight)).With(new Animator(Motion.FadeIn)));

    /// <summary>
    /// The cover shows for two reasons. If Gati is unlocked but this player cannot play it yet, the
    /// text names the release level; if it is not unlocked at all, it says "準備中".
    /// </summary>
    private static string GatiLockText() =>
        GatiService.IsGatiBattleUnlocked ? GatiService.ReleaseLevelText : "準備中";

    /// <summary>
    /// Text and prize buttons must get the same mode, or the running streak would not match the
    /// prizes beside it.
    /// </summary>
    private static Node Streak(ConsecutiveWinGameMode mode) => Row(
            Node.Create(new ContinuousWinCountText(mode)).Growing(),
            Node.Create(new ContinuousWinRewardButtons(mode)))
        .Gap(4).Padded(Theme.Gap, 0).Across(Anchor.Bottom, 80, 8);
}
