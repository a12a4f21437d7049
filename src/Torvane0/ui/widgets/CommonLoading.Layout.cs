namespace Torvane0.Core;

partial class CommonLoading
{
    // Taps are blocked at once, but the picture comes late, so that a short wait does not flash.
    private static readonly Clip Appear = new Clip("Appear", 0.4f).Alpha("", (0f, 0f), (0.2f, 0f), (0.4f, 1f));

    protected override Node Layout()
    {
        var canvas = Canvas.Create(nameof(CommonLoading), children: FullScreen(
                Blocker(),
                Column(Spinner(112), Outlined("読み込み中…")).Gap(Theme.Margin).At(Anchor.Center))
            .With(new Animator(Appear) { UsesUnscaledTime = true }));
        canvas.SortingLayer = SortingLayer.Front;
        return canvas.Hidden();
    }
}
