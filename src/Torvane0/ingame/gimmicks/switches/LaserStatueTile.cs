namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a laser statue, which only a player who is alone meets.</summary>
public sealed class LaserStatueTile : TilePrefab
{
    /// <summary>The lever that turns it.</summary>
    public int Id { get; set; } = 1;

    public Direction DefaultDirection { get; set; } = Direction.Down;
}
