/*
 * Holds one reward as a type plus a value, keyed by an event group id rather than a single event's
 * id.
 */
namespace Torvane0.Database;

/// <summary>A reward of an event group.</summary>
[Table("special_event_detail")]
public sealed class SpecialEventDetailEntity : CommonMasterEntity
{
    [Column("special_event_group_id")] public int SpecialEventGroupId { get; init; }
    [Column("present", ExactName = true)] public RewardType RewardType { get; init; }
    [Column("value")] public int RewardValue { get; init; }
}
