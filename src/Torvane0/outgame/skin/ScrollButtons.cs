namespace Torvane0.Outgame;

/// <summary>Two buttons beside a long list that jump to its ends.</summary>
public sealed class ScrollButtons(RecyclingList list) : Component
{
    private Button _buttonScrollToTop = null!;
    private Button _buttonScrollToBottom = null!;

    protected override Node Layout() => Column(
        _buttonScrollToTop = IconButton("Up", size: Theme.TouchSize).Named("ScrollToTop"),
        _buttonScrollToBottom = IconButton("Down", size: Theme.TouchSize).Named("ScrollToBottom"))
        .Gap(8).Snug().At(Anchor.BottomRight, Theme.TouchSize);

    protected override void OnCreate()
    {
        _buttonScrollToTop.OnClickAsObservableWithSE().Subscribe(_ => list.JumpToDataIndex(0)).AddTo(this);
        _buttonScrollToBottom.OnClickAsObservableWithSE().Subscribe(_ => list.JumpTo(list.MaxOffset)).AddTo(this);
    }
}
