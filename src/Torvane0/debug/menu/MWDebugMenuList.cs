namespace Torvane0.Debugging;

/// <summary>One page of the debug menu. A sub-page is a child of the page that opened it.</summary>
[Template(DebugKit.TemplateFolder + nameof(MWDebugMenuList), BuiltIn = true)]
public sealed partial class MWDebugMenuList : Component
{
    private Node _sheet = null!;
    private ScrollView _scrollView = null!;
    private Button _btnClose = null!;

    public Label HeaderTitleText { get; private set; } = null!;
    public Label HeaderSubTitleText { get; private set; } = null!;

    /// <summary>Runs when the page's own button closes it.</summary>
    public Action? OnClose { get; set; }

    public MWDebugMenuList OpenPage(string subTitle = "")
    {
        var page = DebugKit.Instantiate<MWDebugMenuList>(Node);
        page.HeaderTitleText.Text = "Back";
        page.SetSubTitle(subTitle);
        page._btnClose.Node.Find("Icon")!.GetComponent<Image>()!.Sprite = Art.Sprite("UI/Icons/Back");

        // A covered page of a thousand rows would still be laid out and drawn.
        _sheet.Active = false;
        page.Lifetime.Register(() => _sheet.IfAlive()?.SetActive(true));
        return page;
    }

    public void SetSubTitle(string text)
    {
        HeaderSubTitleText.Text = text;
        HeaderSubTitleText.SetActive(text.Length > 0);
    }

    public void ScrollToBottom() => ScrollVertical(1);

    /// <summary>0 is the top and 1 the bottom.</summary>
    public void ScrollVertical(float pos) => _scrollView.Progress = pos;

    public void ClearScroll() => _scrollView.Content.DestroyChildren();

    protected override Node Layout() => FullScreen(_sheet = DebugKit.Sheet(
        _btnClose = IconButton("Close", size: Theme.TouchSize).Named("ClosePage"),
        HeaderTitleText = Outlined("デバッグメニュー", Theme.TextLarge),
        HeaderSubTitleText = Caption().Hidden(),
        _scrollView = ScrollColumn().Gap(6).Padded(0, Theme.Gap)));

    protected override void OnCreate() => DebugKit.OnTap(_btnClose, () =>
    {
        OnClose?.Invoke();
        Node.Destroy();
    });
}
