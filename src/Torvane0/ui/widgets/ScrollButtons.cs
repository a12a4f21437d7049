/*
 * Places two jump buttons by a RecyclingList and covers the one that has nowhere left to go.
 * Layout creates the buttons with their veils, OnStart ties the taps to JumpTo, and OnLateUpdate
 * compares the list's offset with its range. The masks are derived anew each time, so a caller has
 * nothing to keep up to date.
 */
namespace Torvane0.Outgame;

/// <summary>Two buttons by a long list that jump to its ends. Each is covered while the list is at its end already.</summary>
public sealed class ScrollButtons(RecyclingList list, bool isRow = false) : Component
{
    public Button ButtonScrollToTop { get; private set; } = null!;
    public Button ButtonScrollToBottom { get; private set; } = null!;
    public Node MaskScrollToTop { get; private set; } = null!;
    public Node MaskScrollToBottom { get; private set; } = null!;

    protected override Node Layout()
    {
        Node[] buttons =
        [
            ButtonScrollToTop = IconButton("Up", size: Theme.TouchSize).Named("ScrollToTop").Holding(MaskScrollToTop = Veil()),
            ButtonScrollToBottom = IconButton("Down", size: Theme.TouchSize).Named("ScrollToBottom").Holding(MaskScrollToBottom = Veil()),
        ];
        // Only the column anchors itself, at the bottom right; a row is left for its holder to
        // place.
        return isRow ? Row(buttons).Gap(8).Snug() : Column(buttons).Gap(8).Snug().At(Anchor.BottomRight, Theme.TouchSize);
    }

    protected override void OnStart()
    {
        ButtonScrollToTop.OnClickAsObservableWithSE().Subscribe(_ => OnTapScrollToTop()).AddTo(this);
        ButtonScrollToBottom.OnClickAsObservableWithSE().Subscribe(_ => OnTapScrollToBottom()).AddTo(this);
    }

    // A reload changes the list's length without scrolling it.
    protected override void OnLateUpdate() => RefreshMasks();

    private static Node Veil() => Cover().Tinted(Theme.Ink.WithAlpha(0.55f));

    private void OnTapScrollToTop() => list.JumpTo(ScrollerExtension.ScrollPositionToTop);

    private void OnTapScrollToBottom() => list.JumpTo(ScrollerExtension.ScrollPositionToBottom);

    private void RefreshMasks()
    {
        // One unit of slack lets an offset just short of an end count as the end: with a MaxOffset
        // of 500, the top is covered below 1 and the bottom above 499. At 0 of 0 both are covered.
        MaskScrollToTop.Active = list.Offset < 1;
        MaskScrollToBottom.Active = list.Offset > list.MaxOffset - 1;
        ButtonScrollToTop.Interactable = !MaskScrollToTop.Active;
        ButtonScrollToBottom.Interactable = !MaskScrollToBottom.Active;
    }
}
