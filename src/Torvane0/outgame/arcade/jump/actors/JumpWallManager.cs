namespace Torvane0.Jump;

public interface IJumpWallManagerDelegate
{
    void TriggerEnter2D(JumpWallData data);
}

/// <summary>The two edges of the course.</summary>
public sealed class JumpWallManager : Component, IJumpPlayerWallDelegate
{
    private const float Edge = JumpBlockFile.Width / 2f;
    private const float Height = 100_000;

    public IJumpWallManagerDelegate? Delegate { get; set; }

    public void TriggerEnter2D(JumpWallData data) => Delegate?.TriggerEnter2D(data);

    protected override Node Layout() => new("Walls", Wall(-1), Wall(1));

    protected override void OnStart() => GetComponentsInChildren<JumpWall>().ForEach(wall => wall.Delegate = this);

    // The character arrives a little inside the other edge, or that one would send it straight back.
    private static Node Wall(int side) => new Node("Wall") { LocalPosition = new Vector3(side * (Edge + 0.9f), 0, 0) }
        .With(new BoxCollider { Size = new Vector2(1, Height) })
        .With(new JumpWall(-side * (Edge - 0.05f)));
}
