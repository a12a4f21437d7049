namespace Torvane0.Engine;

/// <summary>Remembers where a node stood when a clip first moved it, so that all clips measure from the same place.</summary>
internal sealed class RestPosition : Component
{
    private Vector2 _rest;

    public static RestPosition Of(Node node) =>
        node.GetComponent<RestPosition>() ?? node.AddComponent(new RestPosition { _rest = node.AnchoredPosition });

    public void ShiftX(float x) => Node.AnchoredPosition = Node.AnchoredPosition with { X = _rest.X + x };

    public void ShiftY(float y) => Node.AnchoredPosition = Node.AnchoredPosition with { Y = _rest.Y + y };
}
