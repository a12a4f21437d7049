namespace Torvane0.Outgame;

/// <summary>What draws in front of what in the jumping and the running game.</summary>
public enum SideViewOrder
{
    Sky = -10,
    Far,
    Near,
    Decoration,
    Ground,
    Item,
    Monster,
    Human,
    Effect,
}

/// <summary>The pieces that both arcade games are built from.</summary>
public static class SideView
{
    public static SpriteRenderer Piece(string? path, SideViewOrder order, float x = 0, float y = 0) =>
        new Node("Picture") { LocalPosition = new Vector3(x, y, 0) }
            .AddComponent(new SpriteRenderer { Sprite = path is null ? null : Art.Sprite(path), SortingOrder = (int)order });

    /// <summary>A flat camera and the virtual one that it obeys, which see so many units above and below their middle.</summary>
    public static Node Cameras(float halfHeight, VirtualCamera director, params ReadOnlySpan<Node?> carried)
    {
        director.Lens = Lens.Orthographic(halfHeight);
        return new Node(
            "Cameras",
            new Node("Camera", carried).With(new Camera { Lens = director.Lens, Background = Theme.Night }).With(new CameraBlender()),
            new Node("VirtualCamera") { LocalPosition = director.FollowOffset }.With(director));
    }

    /// <summary>A brief scatter of sparks.</summary>
    public static void Burst(Vector3 position, Color color, int count = 8) => new Node("Burst") { Position = position }.AddComponent(
        new ParticleSystem
        {
            SortingOrder = (int)SideViewOrder.Effect,
            Color = color,
            Emitter = new Emitter
            {
                Sprite = Art.Sprite("UI/Kit/Sparkle"),
                Duration = 0.1f,
                Burst = count,
                Lifetime = (0.25f, 0.45f),
                Speed = (2, 4),
                Drag = 3,
                Size = (0.3f, 0.55f),
                EndScale = 0.2f,
            },
        });

    /// <summary>Counts three, two, one; false when there is no such countdown.</summary>
    public static async Task<bool> CountDownAsync(PrefabsType type, Node parent, CancellationToken cancellationToken)
    {
        if (type.InstantiateThis<StartCountDown>(parent) is not { } countDown)
        {
            Log.Error("countdown object is null");
            return false;
        }

        var isOver = false;
        countDown.Node.FillParentFluid();
        countDown.Show(() => isOver = true);
        await Wait.Until(() => isOver, cancellationToken);
        return true;
    }
}
