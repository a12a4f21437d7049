namespace Torvane0.Outgame;

/// <summary>A place on a wall for one human of a size.</summary>
public sealed class AttackEnemyWall_HumanContainer(SkinSize size, Vector2 place) : Component
{
    public SkinSize Size => size;

    protected override Node Layout() => new() { LocalPosition = place.WithZ(0) };
}
