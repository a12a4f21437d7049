namespace Torvane0.Ingame;

/// <summary>The flourish for a team of five that all got out. It plays over their result popup.</summary>
public sealed class EscapeCheer : BaseAnimator
{
    private static readonly Clip Cheer = new Clip("Show", 2.4f, Ease.OutQuad)
        .Alpha("", (0f, 0f), (0.2f, 1f), (2.1f, 1f), (2.4f, 0f))
        .Scale("Wrapper", (0f, 0.3f), (0.45f, 1f, Ease.OutBack), (2.4f, 1.06f));

    protected override Node Layout() => FullScreen(
        Blocker(Theme.Ink.WithAlpha(0.92f)),
        Column(Showcase(Icon("Icons/Mode/DravikFive", 200), 440), GoldText("全員脱出！", 80)).Gap(0).Named("Wrapper").At(Anchor.Center, 0, 60))
        .With(new Canvas { SortingLayer = SortingLayer.Popup, SortingOrder = 1 })
        .With(new Animator(Cheer));
}
