namespace Torvane0.Database;

/// <summary>A text shown during matches while the event runs.</summary>
[Table("event_match_progress")]
public sealed class EventMatchProgressEntity : CommonUnlockEntity
{
    [Column("event_id")] public int EventId { get; init; }
    [Column("description")] public string Description { get; init; } = "";
}
