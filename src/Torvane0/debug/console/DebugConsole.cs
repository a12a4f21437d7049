namespace Torvane0.Debugging;

/// <summary>The console over every scene: the log, the system's details and the problem-report form.</summary>
public sealed class DebugConsole : Component
{
    private const int RefreshFrames = 20;

    private readonly ConsoleLog _log = new();
    private Button _open = null!;
    private Button _close = null!;
    private Canvas _panel = null!;
    private Toggle[] _tabs = [];
    private RecyclingList _lines = null!;
    private ScrollView _system = null!;
    private Node _report = null!;
    private int _shownVersion;

    public event Action<bool>? PanelVisibilityChanged;

    protected override Node Layout()
    {
        var visibility = new CanvasGroup();
        _tabs = [Tab("ログ"), Tab("システム"), Tab("不具合報告")];
        var body = Column(
            TabBar(_tabs),
            _lines = ScrollList(spacing: 4),
            _system = ScrollColumn().Gap(4),
            _report = Node.Create(new MyBugReportTabController(_log, visibility)).Growing()).Padded(0, Theme.Gap);
        _close = IconButton("Close", size: Theme.TouchSize).Named("CloseConsole");
        return new Node(
            "",
            DebugKit.DebugLayer(1, _open = DebugKit.EdgeTab("Console", slot: 1).Named("ConsoleButton")),
            _panel = DebugKit.DebugLayer(3, DebugKit.Sheet(_close, Outlined("コンソール", Theme.TextLarge), null, body)).Hidden())
            .With(visibility);
    }

    protected override void OnCreate()
    {
        Node.KeepAcrossScenes = true;
        Log.Written += _log.Add;
        _open.OnClick.RefreshListenerWithSE(() => SetVisible(true));
        _close.OnClick.RefreshListenerWithSE(() => SetVisible(false));
        Array.ForEach(_tabs, tab => tab.OnValueChanged.RefreshListenerWithSE(_ => ShowTab()));
    }

    protected override void OnUpdate()
    {
        // New lines wait while the reader has scrolled down.
        if (Time.Frame % RefreshFrames == 0 && _lines is { Node.ActiveInHierarchy: true, Offset: 0 } && _shownVersion != _log.Version)
            ShowLog();
    }

    protected override void OnDestroy() => Log.Written -= _log.Add;

    private void SetVisible(bool isVisible)
    {
        _panel.SetActive(isVisible);
        if (isVisible)
            ShowTab();
        PanelVisibilityChanged?.Invoke(isVisible);
    }

    private void ShowTab()
    {
        (_lines.Node.Active, _system.Node.Active, _report.Active) = (_tabs[0].IsOn, _tabs[1].IsOn, _tabs[2].IsOn);
        if (_lines.Node.Active)
            ShowLog();
        if (_system.Node.Active)
            ShowSystem();
    }

    private void ShowLog()
    {
        _shownVersion = _log.Version;
        _lines.Show<ConsoleLogCell, ConsoleEntry>(
            [.. Enumerable.Reverse(_log.Entries)], ConsoleLogCell.Height, (cell, entry) => cell.Show(entry));
    }

    private void ShowSystem()
    {
        _system.Content.DestroyChildren();
        foreach (var category in SystemInformation.Collect())
        {
            _system.Content.Add(Section(category.Name));
            foreach (var (key, value) in category.Entries)
                _system.Content.Add(DebugKit.MenuRow(Line(key).Tinted(Theme.Muted), DebugKit.RowText($"{value}").Aligned(Anchor.Right)));
        }
    }
}
