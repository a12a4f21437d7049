namespace Torvane0.Debugging;

/// <summary>A scene's debug button and the menu that it opens. A subclass fills the top page. See docs/debug.md.</summary>
public abstract partial class BaseDebugController : Component
{
    protected Canvas _debugCanvas = null!;
    protected Button _btnDebug = null!;
    protected Node _contentRoot = null!;

    /// <summary>Unset before the first opening, when no page can ask for it.</summary>
    protected MWDebugMenu _mwDebugMenu = null!;

    protected virtual int HeaderRefreshFrames => 60;

    /// <summary>The debug button's place among the tabs on the left edge.</summary>
    protected virtual int TabSlot => 0;

    public virtual void ShowDebugMenu()
    {
        if (!MasterDatas.IsInited)
            return;
        OpenMenu(onClose: () =>
        {
            AdService.ShowHeaderBanner();
            FooterBannerSwitcher.I?.IsBlockFooterBanner = false;
        });
        AdService.HideHeaderBanner();
        FooterBannerSwitcher.I?.BlockWhileAlive(_mwDebugMenu);
    }

    protected static void Save<T>() where T : CommonPlayerEntity => PlayerDatas.SaveAsync<T>().Forget();

    /// <summary>Empties a player table, in the database and in memory.</summary>
    protected static void Wipe<T>() where T : CommonPlayerEntity => Wipe(typeof(T));

    protected static void Wipe(Type table)
    {
        PlayerDatas.DropTable(table);
        PlayerDatas.Clear(table);
        PlayerDatas.RebuildIndexes();
    }

    protected abstract void SetTopMenu();

    /// <summary>What the scene shows beside the debug button while the menu is closed.</summary>
    protected virtual Node? Overlay() => null;

    protected override Node Layout() => new(
        "",
        DebugKit.DebugLayer(0, Overlay(), _btnDebug = DebugKit.EdgeTab("Menu", TabSlot).Named("DebugButton")),
        _debugCanvas = DebugKit.DebugLayer(2, _contentRoot = FullScreen()).Hidden());

    protected override void OnCreate() => _btnDebug.OnClick.RefreshListenerWithSE(ShowDebugMenu);

    protected override void OnStart()
    {
        if (ApplicationExtension.CanShowDebugTools)
            StartAutoPilot();
        else
            Node.Destroy();
    }

    protected void OpenMenu(Action? onClose = null)
    {
        _mwDebugMenu.IfAlive()?.Node.DestroyImmediate();
        _debugCanvas.SetActive(true);
        _mwDebugMenu = MWDebugMenu.Create(_contentRoot);
        _mwDebugMenu.OnClose = () =>
        {
            _debugCanvas.SetActive(false);
            onClose?.Invoke();
        };
        SetHeader();
        SetTopMenu();
    }

    /// <summary>Hides the menu from one of its rows. Its pages stay until the next opening.</summary>
    protected void CloseMenu() => _mwDebugMenu.OnClose?.Invoke();

    protected void Notify(string text, Action? onOk = null) => _mwDebugMenu.IfAlive()?.AddSingleButtonPopup(text, onOk);

    protected void Confirm(string question, Action onYes) => _mwDebugMenu.IfAlive()?.AddYesNoPopup(question, onYes);

    private void SetHeader()
    {
        var page = _mwDebugMenu.TopMenuList;
        ShowClock();
        Observable.IntervalFrame(HeaderRefreshFrames).Subscribe(_ => ShowClock()).AddTo(page);

        void ShowClock() => page.SetSubTitle(MWUtil.Time.GetDebugMenuHeaderDateTimeString());
    }
}
