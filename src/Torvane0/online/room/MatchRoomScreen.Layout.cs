/*
 * Builds the lobby's node tree and keeps the four nodes that the rest of the class drives. The
 * back button leads to leaving, the grid takes the player cells, the countdown begins at the
 * hand-over, and the next button is bound in OnStart. The fields are filled while the tree is
 * built, so nothing may use them before Layout has run.
 */
namespace Torvane0.Online;

partial class MatchRoomScreen
{
    private Button _buttonBack = null!;
    /// <summary>
    /// Its 2 columns of 280 by 106 are only a start: Tick sets both from the current mode before it
    /// refreshes the cells.
    /// </summary>
    private GridLayout _scrollContent = null!;
    private MatchRoomCountDown _countDown = null!;
    private MatchRoomNextButton _nextButton = null!;

    protected override Node Layout() => FullScreen(
        Backdrop("Backgrounds/Lobby"),
        Column(
                Row(Ribbon(Heading(IngameService.CurrentGameMode.Title() ?? "")),
                    _buttonBack = IconButton("Icons/Menu/Exit").Named("Leave").At(Anchor.Left, -12, 8)),
                Node.Create<MatchRoomBanners>(),
                Node.Create<MatchRoomInfection>(),
                Row(Icon("Icons/Menu/News", 32), Node.Create<MatchRoomNewsText>()).Gap(8),
                Row(Pill(Icon("Icons/Menu/Human", 40), Node.Create<MatchRoomTextPlayerNumber>()).Tall(56),
                    Node.Create<FriendMatchRoomIdText>(),
                    Node.Create<MatchRoomGatherBonus>()).Gap(8),
                Well(ScrollColumn(_scrollContent = GridOf(2, new(280, 106)).Gap(8).GetComponent<GridLayout>()!).Padded(0))
                    .Padded(8).Growing(),
                Row(Node.Create<MatchRoomTipText>()),
                _countDown = Node.Create<MatchRoomCountDown>(),
                _nextButton = Node.Create<MatchRoomNextButton>())
            .Named("Wrapper").Gap(12).Padded(Theme.Margin).Filling().With(new Animator(Motion.FadeIn)))
        .With(new MatchRoomDebugWindow());
}
