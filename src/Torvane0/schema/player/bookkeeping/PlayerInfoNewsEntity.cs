namespace Torvane0.Database;

/// <summary>One row per in-game news item the player has opened.</summary>
[Table("already_read")]
public sealed class PlayerInfoNewsEntity : CommonPlayerEntity
{
    /// <summary>News item (news master row).</summary>
    [Column("list_id"), Key] public int NewsId;
}
