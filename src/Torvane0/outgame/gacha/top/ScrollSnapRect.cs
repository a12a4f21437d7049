namespace Torvane0.UI;

/// <summary>
/// A scroll view that comes to rest on one page at a time; the children of its content are the pages. Sideways, a page is twice as wide
/// as the view, so a view of half the screen shows whole-screen pages that give a little at both ends.
/// </summary>
public sealed partial class ScrollSnapRect : ScrollView
{
    private const float SnapRate = 20;
    private const float ArrivalDistance = 0.5f;
    private const double FastSwipeSeconds = 0.4;
    private const float FastSwipeMinDistance = 60;

    /// <summary>The offset that shows each page.</summary>
    private readonly List<float> _pagePositions = [];
    private Action<int>? _onPageSelected;
    private int _pageCount;
    private int _fastSwipeThresholdMaxLimit;
    private float? _lerpTo;
    private float? _startPosition;
    private double _timeStamp;

    /// <summary>The page that shows, or that the view is moving to.</summary>
    public int CurrentPage { get; private set; }

    public Button? prevButton { get; init; }

    public Button? nextButton { get; init; }

    private int NearestPage => _pagePositions.Count == 0
        ? CurrentPage
        : _pagePositions.Index().MinBy(page => Math.Abs(page.Item - Offset)).Index;

    /// <param name="onPageSelected">Gets the start page now, and the nearest page on every frame of a snap.</param>
    public void Init(int pageCount, int startPage, Action<int>? onPageSelected)
    {
        (_pageCount, _onPageSelected, _lerpTo, HasInertia) = (pageCount, onPageSelected, null, false);
        PlacePages();
        SetPage(startPage);
        InitPageSelection(startPage);
        prevButton?.OnClick.RefreshListenerWithSE(PreviousScreen);
        nextButton?.OnClick.RefreshListenerWithSE(NextScreen);
        onPageSelected?.Invoke(startPage);
    }

    public void SetPage(int aPageIndex)
    {
        if (_pagePositions.Count > 0)
            JumpTo(_pagePositions[CurrentPage = Math.Clamp(aPageIndex, 0, _pagePositions.Count - 1)]);
    }

    /// <summary>An index past either end wraps round to the other.</summary>
    public void LerpToPage(int aPageIndex)
    {
        var count = _pagePositions.Count;
        if (count > 0)
            _lerpTo = _pagePositions[CurrentPage = aPageIndex < 0 ? count - 1 : aPageIndex < count ? aPageIndex : 0];
    }

    public void NextScreen() => LerpToPage(CurrentPage + 1);

    public void PreviousScreen() => LerpToPage(CurrentPage - 1);

    public override void OnBeginDrag(PointerEvent pointer)
    {
        base.OnBeginDrag(pointer);
        _lerpTo = _startPosition = null;
    }

    public override void OnDrag(PointerEvent pointer)
    {
        if (_startPosition is null)
            (_startPosition, _timeStamp) = (Offset, Time.UnscaledNow);
        else
            SetPageSelection(NearestPage);
        base.OnDrag(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        var distance = Offset - _startPosition ?? 0;
        var isFastSwipe = Time.UnscaledNow - _timeStamp < FastSwipeSeconds
            && Math.Abs(distance) > FastSwipeMinDistance && Math.Abs(distance) < _fastSwipeThresholdMaxLimit;
        LerpToPage(isFastSwipe ? CurrentPage + Math.Sign(distance) : NearestPage);
    }

    // Left to glide, the wheel would stop the view between two pages.
    public override void OnScroll(PointerEvent pointer)
    {
        if (Interactable && !IsDragging && _lerpTo is null)
            LerpToPage(CurrentPage - Math.Sign(pointer.Scroll));
    }

    protected override void OnUpdate()
    {
        if (_lerpTo is not { } target)
            return;

        Offset = float.Lerp(Offset, target, Math.Clamp(SnapRate * Time.Delta, 0, 1));
        if (Math.Abs(target - Offset) < ArrivalDistance)
        {
            JumpTo(target);
            _lerpTo = null;
        }

        var nearest = NearestPage;
        _onPageSelected?.Invoke(nearest);
        SetPageSelection(nearest);
    }

    private void PlacePages()
    {
        var slot = _fastSwipeThresholdMaxLimit = (int)ViewLength * (IsHorizontal ? 2 : 1);
        var (along, corner) = IsHorizontal ? (Vector2.UnitX, Anchor.BottomLeft) : (-Vector2.UnitY, Anchor.TopRight);
        Content.SizeDelta = Vector2.Abs(along) * slot * _pageCount;
        _pagePositions.Clear();
        foreach (var (i, page) in Content.Children.Where(child => !child.IsDestroying).Take(_pageCount).Index())
        {
            (page.AnchorMin, page.AnchorMax) = (Vector2.Min(Anchor.TopLeft, corner), Vector2.Max(Anchor.TopLeft, corner));
            (page.Pivot, page.SizeDelta, page.AnchoredPosition) = (Anchor.Center, Vector2.Abs(along) * slot, along * slot * (i + 0.5f));
            _pagePositions.Add(slot * (i + 0.5f) - ViewLength / 2);
        }
    }
}
