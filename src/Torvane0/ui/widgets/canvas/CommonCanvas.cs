/*
 * Builds a canvas in the UI layer with two nodes for a panel's content: NotSafe keeps the whole
 * screen, while Safe is fitted to the safe area by its SafeAreaBounds.
 */
namespace Torvane0.UI;

/// <summary>A free-standing canvas, for a panel that belongs to no screen.</summary>
[Prefab(PrefabsType.CommonCanvas, BuiltIn = true)]
public sealed class CommonCanvas : Component
{
    /// <summary>
    /// Over each order in CanvasTypeExtension but the 501 of DummyBanners.
    /// </summary>
    private const int AboveTheScreens = 100;

    public Node NotSafe { get; private set; } = null!;
    public Node Safe { get; private set; } = null!;

    protected override Node Layout()
    {
        var canvas = Canvas.Create(
            nameof(CommonCanvas),
            DrawSpace.Camera,
            AboveTheScreens,
            NotSafe = FullScreen().Named(nameof(NotSafe)),
            Safe = FullScreen().Named(nameof(Safe)).With(new SafeAreaBounds()));
        canvas.SortingLayer = SortingLayer.UI;
        return canvas;
    }
}
