/*
 * A singleton canvas that is the parent of the popups. Open instantiates a template under it,
 * checks that it carries the wanted component and starts showing it. Each popup destroys its own
 * node after hiding, so the canvas keeps no list and looks at its children instead.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Holds every popup, the newest on top.</summary>
[Template("Prefabs/SingletonManager/PopupCanvas", BuiltIn = true)]
public sealed class PopupCanvas : MWSingletonMonoBehaviour<PopupCanvas>
{
    private Canvas _canvas = null!;

    /// <summary>Takes effect at the next opening.</summary>
    public DrawSpace CurRenderMode { get; set; } = DrawSpace.Overlay;

    /// <summary>One that is still closing counts.</summary>
    public bool HasPopup => Node.Children.Any(child => child.GetComponent<BasePopup>() is { IsDestroying: false, Node.Active: true });

    public T? Open<T>(string path, AssetLoadType loadType, Action? onShownCB) where T : BasePopup
    {
        _canvas.RenderMode = CurRenderMode;
        // A template that is missing and one that lacks the component both give null in the check
        // below, and end in the same error.
        var node = MWResourceLoad.Load<Template>(path, loadType, withError: false)?.Instantiate(Node);
        if (node?.GetComponent<T>() is not { } popup)
        {
            // Removes the unusable node, so that it does not stay on the canvas.
            node?.DestroyImmediate();
            Log.Error($"There is no {typeof(T).Name} at {path} ({loadType}).");
            return null;
        }

        node.SizeDelta = Vector2.Zero;
        // Showing only starts here: callers get the popup back and fill it in meanwhile.
        popup.Show(onShownCB);
        return popup;
    }

    /// <summary>Starts closing every popup; it does not wait for them.</summary>
    public async Task HideAllAsync(CancellationToken cancellationToken = default)
    {
        await MainThread.Switch(cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        // A popup that is already closing does not start again.
        GetComponentsInChildren<BasePopup>().ForEach(popup => popup.Hide());
    }

    protected override Node Layout()
    {
        _canvas = Canvas.Create(nameof(PopupCanvas));
        _canvas.SortingLayer = SortingLayer.Popup;
        return _canvas;
    }
}
