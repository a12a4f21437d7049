/*
 * Puts an up and a down button at the bottom right and wires them, in OnCreate, to jumps on the
 * list given to the constructor.
 */
namespace Torvane0.Outgame;

/// <summary>Two buttons beside a long list that jump to its ends.</summary>
public sealed class ScrollButtons(RecyclingList list) : Component
{
    private Button _scrollToTopButton = null!;
    private Button _scrollToBottomButton = null!;

    protected override Node Layout() => Column(
        _scrollToTopButton = IconButton("Up", size: Theme.TouchSize).Named("ScrollToTop"),
        _scrollToBottomButton = IconButton("Down", size: Theme.TouchSize).Named("ScrollToBottom"))
        .Gap(8).Snug().At(Anchor.BottomRight, Theme.TouchSize);

    protected override void OnCreate()
    {
        _scrollToTopButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapScrollToTop()).AddTo(this);
        _scrollToBottomButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapScrollToBottom()).AddTo(this);
    }

    private void OnTapScrollToTop() => list.JumpToDataIndex(0);

    /// <summary>
    /// The top is reached by index but the bottom by offset; MaxOffset is read at the tap, so it
    /// fits what the list holds then.
    /// </summary>
    private void OnTapScrollToBottom() => list.JumpTo(list.MaxOffset);
}
