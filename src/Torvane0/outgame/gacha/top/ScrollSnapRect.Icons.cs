/*
 * Marks the current page in a row of icons; unless both sprites are given and there is exactly one
 * icon per page, SetPageSelection does nothing.
 */
namespace Torvane0.UI;

// An optional row of icons, one for each page.
partial class ScrollSnapRect
{
    private List<Image> _pageSelectionImages = [];
    private int _previousPageSelectionIndex;
    private bool _showPageSelection;

    public Sprite? unselectedPage { get; init; }

    public Sprite? selectedPage { get; init; }

    public Node? pageSelectionIcons { get; init; }

    private void InitPageSelection(int startPage)
    {
        _showPageSelection = unselectedPage is not null && selectedPage is not null && pageSelectionIcons?.Children.Count == _pageCount;
        _pageSelectionImages = [.. pageSelectionIcons?.Children.Select(icon => icon.GetComponent<Image>()).OfType<Image>() ?? []];
        // No page has index -1, so the start page is drawn even when it is 0.
        _previousPageSelectionIndex = -1;
        SetPageSelection(startPage);
    }

    private void SetPageSelection(int page)
    {
        // Drags and snaps call this over and over, so the sprites are set only when the page
        // changes.
        if (!_showPageSelection || page == _previousPageSelectionIndex)
            return;
        _previousPageSelectionIndex = page;
        foreach (var (i, icon) in _pageSelectionImages.Index())
        {
            icon.Sprite = i == page ? selectedPage : unselectedPage;
            icon.SetNativeSize();
        }
    }
}
