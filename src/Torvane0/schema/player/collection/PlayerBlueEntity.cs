namespace Torvane0.Database;

/// <summary>The monster book, one row per monster.</summary>
[Table("player_blue_entity")]
public sealed class PlayerBlueEntity : CommonPlayerEntity
{
    [Column("blue_id"), Key] public int BlueId;

    /// <summary>The monster is revealed in the book.</summary>
    [Column("is_open")] public bool IsOpen;

    public PlayerBlueEntity() { }

    public PlayerBlueEntity(int blueId) => BlueId = blueId;

    public override string ToString() => $"({BlueId}, {(IsOpen ? 1 : 0)})";
}
