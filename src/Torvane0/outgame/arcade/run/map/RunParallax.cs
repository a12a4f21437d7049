namespace Torvane0.Run.Ingame;

/// <summary>An endless background layer that follows a share of the camera's movement: 0 is fixed in the world, 1 to the camera.</summary>
public sealed class RunParallax(float parallaxEffect) : Component
{
    private static readonly (SideViewOrder Order, float Effect)[] Depths =
        [(SideViewOrder.Sky, 1), (SideViewOrder.Far, 0.85f), (SideViewOrder.Near, 0.55f)];

    private float _length;
    private float _startPos;

    public static Node Scenery(string name, Rect view) =>
        new("Scenery", [.. Depths.Select(depth => Layer($"Outgame/Run/{name}/{depth.Order}", depth.Order, depth.Effect, view.Y))]);

    protected override void OnStart() =>
        (_startPos, _length) = (Node.Position.X, GetComponentInChildren<SpriteRenderer>()?.LocalBounds.Width ?? 0);

    // After the camera has moved, or the layers would trail it by a frame and shiver at every jump.
    protected override void OnCamerasMoved()
    {
        if (Camera.Main?.Node.Position.X is not { } cameraX)
            return;
        Node.Position = Node.Position with { X = _startPos + cameraX * parallaxEffect };
        var travelled = cameraX * (1 - parallaxEffect);
        if (travelled > _startPos + _length)
            _startPos += _length;
        else if (travelled < _startPos - _length)
            _startPos -= _length;
    }

    private static Node Layer(string picture, SideViewOrder order, float effect, float bottom)
    {
        var width = Art.Sprite(picture).Size.X;
        int[] copies = effect < 1 ? [-1, 0, 1] : [0];
        return new Node($"{order}", [.. copies.Select(copy => SideView.Piece(picture, order, copy * width, bottom))])
            .With(new RunParallax(effect));
    }
}
