/*
 * Lists past scratch prizes, or a notice when there are none. The opener sets Data, and the
 * subscription made in OnStart passes its entries to the list.
 */
namespace Torvane0.Outgame.Popup;

public readonly record struct PopupScratchHistoryData(ScratchHistoryContentData[]? ContentDatas);

/// <summary>The prizes that the player has scratched.</summary>
public sealed class PopupScratchHistory : BasePopup, IPopupScratch
{
    /// <summary>
    /// Given to the list as the height of a row; it must leave room for what ScratchHistoryContent
    /// lays out.
    /// </summary>
    private const float RowHeight = 100;

    private RecyclingList _enhancedScroller = null!;
    private Node _none = null!;

    public ReactiveProperty<PopupScratchHistoryData> Data { get; } = new();

    protected override Node Layout() => Dialog(
        title: Heading("獲得履歴"),
        body: _enhancedScroller = ScrollList().Fixed(560)
            .Holding(_none = Column(Icon("Icons/Menu/History", 128), Line("まだ履歴はありません").Tinted(Theme.Muted)).At(Anchor.Center)),
        buttons: [_OkButton = QuietButton()]);

    protected override void OnStart()
    {
        base.OnStart();
        // Until the opener sets it, the value holds a null array, which is treated as an empty
        // history.
        Data.Subscribe(data => Refresh(data.ContentDatas ?? [])).AddTo(this);
    }

    private void Refresh(ScratchHistoryContentData[] entries)
    {
        _none.SetActive(entries.Length == 0);
        _enhancedScroller.Show<ScratchHistoryContent, ScratchHistoryContentData>(entries, RowHeight, (cell, entry) => cell.Show(entry));
    }
}
