namespace Torvane0.Ingame;

/// <summary>A place that the mist may close in on.</summary>
public sealed class BarrierCenterGrid : Component
{
    public Vector2Int Grid => new(Maths.RoundToInt(Node.Position.X), Maths.RoundToInt(Node.Position.Y));
}

/// <summary>A corner of the rectangle that the mist fills. It also bounds the road search and the spectator's camera.</summary>
public sealed class BarrierVertGrid : Component
{
    public VertDir VertDir { get; set; }

    public Vector2Int Position => new(Maths.RoundToInt(Node.Position.X), Maths.RoundToInt(Node.Position.Y));
}

public enum VertDir
{
    TopRight,
    BottomLeft,
}
