/*
 * Keeps one received flag per compensation id, which is the key of the row.
 */
namespace Torvane0.Database;

/// <summary>Whether a compensation present was received.</summary>
[Table("player_compensation_entity")]
public sealed class PlayerCompensationEntity : CommonPlayerEntity
{
    [Column("comp_id"), Key] public int CompensationId;
    [Column("received")] public bool IsReceived;

    public PlayerCompensationEntity() { }

    /// <summary>
    /// Sets the key only; IsReceived stays false until it is set separately.
    /// </summary>
    public PlayerCompensationEntity(int compensationId) => CompensationId = compensationId;
}
