/*
 * Lays out two jump buttons and keeps their veils in step with the list's offset. A tap jumps to a
 * position far beyond the wanted end, and the list stops at that end. RefreshMasks runs on
 * scrolling, at the start and at a fixed interval of frames.
 */
namespace Torvane0.Outgame;

/// <summary>Two buttons by a long list that jump to its ends. Each is covered while the list is at its end already.</summary>
public sealed class ScrollButtons(RecyclingList list, bool isRow = false) : Component
{
    /// <summary>
    /// Frames between two checks, about half a second at 60 frames a second.
    /// </summary>
    private const int PollFrames = 30;

    private Button _scrollToTopButton = null!;
    private Button _scrollToBottomButton = null!;
    private Node _maskScrollToTop = null!;
    private Node _maskScrollToBottom = null!;

    protected override Node Layout()
    {
        Node[] buttons =
        [
            _scrollToTopButton = IconButton("Up", size: Theme.TouchSize).Named("ScrollToTop").Holding(_maskScrollToTop = Veil()),
            _scrollToBottomButton = IconButton("Down", size: Theme.TouchSize).Named("ScrollToBottom").Holding(_maskScrollToBottom = Veil()),
        ];
        return isRow ? Row(buttons).Gap(8).Snug() : Column(buttons).Gap(8).Snug().At(Anchor.BottomRight, Theme.TouchSize);
    }

    protected override void OnStart()
    {
        _scrollToTopButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapScrollToTop()).AddTo(this);
        _scrollToBottomButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapScrollToBottom()).AddTo(this);
        list.OnScrolled.AddListener(_ => RefreshMasks());

        // A reload changes the list's length without scrolling it.
        Observable.IntervalFrame(PollFrames).Prepend(Unit.Default).Subscribe(_ => RefreshMasks()).AddTo(this);
    }

    private static Node Veil() => Cover().Tinted(Theme.Ink.WithAlpha(0.55f));

    private void OnTapScrollToTop() => list.JumpTo(ScrollerExtension.ScrollPositionToTop);

    private void OnTapScrollToBottom() => list.JumpTo(ScrollerExtension.ScrollPositionToBottom);

    private void RefreshMasks()
    {
        // One unit of tolerance lets a fractional offset still count as the end. With a MaxOffset
        // of 400, the top is veiled below 1 and the bottom above 399. When the content fits, both
        // offsets are 0 and both veils show.
        _maskScrollToTop.Active = list.Offset < 1;
        _maskScrollToBottom.Active = list.Offset > list.MaxOffset - 1;
        // A veiled button is also switched off, so that it does not click without effect.
        _scrollToTopButton.Interactable = !_maskScrollToTop.Active;
        _scrollToBottomButton.Interactable = !_maskScrollToBottom.Active;
    }
}
