namespace Torvane0.Database;

/// <summary>One team of a team event.</summary>
[Table("event_detail")]
public sealed class EventDetailEntity : CommonMasterEntity
{
    public const string NoTeam = "無所属";

    [Column("event_id")] public int EventId { get; init; }

    /// <summary>Team number within the event.</summary>
    [Column("team_id")] public int TeamId { get; init; }

    [Column("name")] public string Name { get; init; } = NoTeam;
}
