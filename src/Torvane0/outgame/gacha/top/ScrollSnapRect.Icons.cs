namespace Torvane0.UI;

// An optional row of icons, one for each page.
partial class ScrollSnapRect
{
    private List<Image> _pageSelectionImages = [];

    public Sprite? unselectedPage { get; init; }

    public Sprite? selectedPage { get; init; }

    public Node? pageSelectionIcons { get; init; }

    private void InitPageSelection(int startPage)
    {
        _pageSelectionImages = unselectedPage is null || selectedPage is null || pageSelectionIcons?.Children.Count != _pagePositions.Count
            ? []
            : [.. pageSelectionIcons.Children.Select(icon => icon.GetComponent<Image>()).OfType<Image>()];
        SetPageSelection(startPage);
    }

    private void SetPageSelection(int page)
    {
        foreach (var (i, icon) in _pageSelectionImages.Index())
        {
            icon.Sprite = i == page ? selectedPage : unselectedPage;
            icon.SetNativeSize();
        }
    }
}
