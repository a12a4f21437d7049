/*
 * Builds the picture shared by the loading popups, whose Layout calls Curtain with their own
 * images and title. The entrance clip lasts as long as RunAsync waits before destroying the node.
 */
namespace Torvane0.Outgame.Popup;

partial class AttackLoading
{
    // It covers at once, since the screen beneath changes in the same frame.
    private static readonly Clip Entrance = new Clip(ShowStateName, Seconds)
        .Alpha("", (0f, 1f), (Seconds - 0.2f, 1f), (Seconds, 0f))
        .Scale("Wrapper", (0f, 0.8f), (0.3f, 1f, Ease.OutBack));

    /// <summary>
    /// The clip's scale track finds its target by the name "Wrapper", so both must change together.
    /// </summary>
    protected static Node Curtain(string backdrop, string figure, string title) => FullScreen(
            Blocker(Theme.Night),
            Backdrop(backdrop),
            Column(
                    Box(480, 360, Rays(620), Picture(figure, 480, 360).At(Anchor.Center).With(new Animator(Motion.Bob))),
                    GoldText(title),
                    Spinner(72))
                .Gap(32).Named("Wrapper").At(Anchor.Center))
        .With(new CanvasGroup()).With(new Animator(Entrance, Motion.PopupHide));
}
