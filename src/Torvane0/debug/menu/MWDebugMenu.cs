namespace Torvane0.Debugging;

/// <summary>An open debug menu: its top page, and the popups over all its pages. See docs/debug.md.</summary>
public sealed class MWDebugMenu : Component
{
    public MWDebugMenuList TopMenuList { get; private set; } = null!;

    public Action? OnClose { get; set; }

    public static MWDebugMenu Create(Node parent)
    {
        var menu = DebugKit.Instantiate<MWDebugMenuList>(parent).Node.AddComponent<MWDebugMenu>();
        menu.Init();
        return menu;
    }

    public void Init()
    {
        TopMenuList = GetComponent<MWDebugMenuList>()!;
        TopMenuList.OnClose = CloseDebugMenu;
    }

    public void CloseDebugMenu()
    {
        OnClose?.Invoke();
        Node.Destroy();
    }

    public MWDebugMenuPopup AddSingleButtonPopup(string content, Action? onTapOK = null)
    {
        var popup = DebugKit.Instantiate<MWDebugMenuPopup>(Node);
        popup.Init(content, onTapOK);
        return popup;
    }

    /// <summary>Null, and nothing is asked, while another popup is open.</summary>
    public MWDebugMenuPopup? AddYesNoPopup(string content, Action? onTapYes = null, Action? onTapNo = null)
    {
        if (Scene.FindAll<MWDebugMenuPopup>().Exists(open => !open.IsDestroying))
            return null;
        var popup = DebugKit.Instantiate<MWDebugMenuPopup>(Node);
        popup.Init(content, onTapYes, onTapNo);
        return popup;
    }
}
