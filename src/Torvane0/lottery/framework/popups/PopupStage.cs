/*
 * Opens popup templates on a shared overlay canvas and tracks which are open. Setup comes first,
 * since Provide loads through the provider resolved there. Provide builds the canvas on demand,
 * lists the popup in _popupStacks and ties Close to both its close request and the end of its
 * node. Closing the last one also destroys _popupScene.
 */
using Fenmoor.Shared.Resource.Provider;
using Fenmoor.Shared.Utility;

namespace Fenmoor.Shared.UI;

/// <summary>Keeps popups on a canvas of their own, over the game's, which exists only while one of them is open.</summary>
public abstract class PopupStage<TSelf> : Singleton<TSelf> where TSelf : PopupStage<TSelf>, new()
{
    private readonly string _popupSceneName = "Popups";
    private readonly List<IPopupOperate> _popupStacks = [];
    private IResourceProvider? _provider;
    private int _cameraDepth;
    private Node? _popupScene;
    private Canvas? _canvas;

    public bool HasPopup => PopupCount > 0;

    public int PopupCount => _popupStacks.Count;

    public Canvas? PopupSceneCanvas => _canvas is { IsDestroying: false } ? _canvas : null;

    private protected IEnumerable<CanvasGroup> Faders =>
        PopupSceneCanvas?.Node.Children.Select(popup => popup.GetComponent<CanvasGroup>()).OfType<CanvasGroup>() ?? [];

    /// <summary>The resource provider must be registered by now. The depth orders this canvas among the overlays.</summary>
    public void Setup(int cameraDepth) => (_provider, _cameraDepth) = (Locator.Instance.Resolve<IResourceProvider>(), cameraDepth);

    public T? Provide<T>(string prefabPath) where T : class
    {
        // The canvas argument is evaluated only when the template has loaded, so a path that
        // yields nothing builds no canvas.
        var node = _provider?.LoadOnScene<Template>(prefabPath, Scene.Name)?.Instantiate(PopupSceneCanvas ?? SetupScene());
        if (node?.GetComponent<IPopupOperate>() is not { } popup)
        {
            Log.Error($"There is no popup at {prefabPath}.");
            // Nothing in the list equals null, so this only clears away the instance and, with no
            // other popup open, the scene.
            Close(null, node);
            return null;
        }

        _popupStacks.Add(popup);
        popup.OnClose.Take(1).Subscribe(_ => Close(popup, node)).AddTo(node);

        // A scene change takes a popup away unasked.
        node.Lifetime.Register(() => Close(popup, node));
        return popup as T;
    }

    private protected static void SetShown(CanvasGroup fader, bool isShown) =>
        (fader.Alpha, fader.BlocksRaycasts) = (isShown ? 1 : 0, isShown);

    private Canvas SetupScene()
    {
        _canvas = Canvas.Create("PopupCanvas", DrawSpace.Overlay, _cameraDepth);
        _canvas.SortingLayer = SortingLayer.Popup;
        _popupScene = new Node($"{_popupSceneName}_{Guid.NewGuid()}", new Node("PopupRoot", _canvas));
        return _canvas;
    }

    private void Close(IPopupOperate? popup, Node? node)
    {
        // Destroying the node can bring a second call through its lifetime; by then the popup is
        // out of the list, so nothing more is removed.
        _popupStacks.RemoveAll(open => open == popup);
        node?.Destroy();
        if (!HasPopup)
            _popupScene.IfAlive()?.Destroy();
    }
}
