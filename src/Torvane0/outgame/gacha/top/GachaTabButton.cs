namespace Torvane0.Outgame;

/// <summary>A tab that names a gacha page; <paramref name="pageId"/> counts from 1.</summary>
public sealed class GachaTabButton(int pageId) : Component
{
    private readonly int _pageId = pageId;
    private Button _btn = null!;
    private Label _title = null!;
    private Image _line = null!;
    private Node _shadow = null!;

    public int PageId => _pageId;

    /// <summary>Gets the page's index.</summary>
    public Action<int>? OnTap { get; set; }

    public void Init(string title) => _title.Text = title;

    /// <summary>Marks the tab as the chosen one or not; it shows either way.</summary>
    public new void SetActive(bool isActive)
    {
        _line.SetActive(isActive);
        _shadow.Active = !isActive;
    }

    protected override Node Layout() =>
        _btn = Tappable(Card(_title = Outlined(), _shadow = Cover(), _line = Block(Theme.Amber).Across(Anchor.Bottom, 4)));

    protected override void OnCreate() => _btn.OnClick.RefreshListenerWithSE(() => OnTap?.Invoke(PageId - 1));
}
