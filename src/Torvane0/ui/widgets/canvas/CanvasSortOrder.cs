namespace Torvane0.UI;

/// <summary>Gives its node a canvas of its own, drawn in the place of its type: <c>.With(new CanvasSortOrder(type))</c>.</summary>
public sealed class CanvasSortOrder(CanvasType type) : Component
{
    protected override void OnCreate()
    {
        var canvas = GetComponent<Canvas>() ?? Node.AddComponent(new Canvas { RenderMode = DrawSpace.Camera });
        (canvas.SortingLayer, canvas.SortingOrder) = (SortingLayer.UI, type.SortOrder());
    }
}
