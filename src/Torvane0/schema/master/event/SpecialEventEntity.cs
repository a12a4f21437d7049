namespace Torvane0.Database;

/// <summary>One special-event period.</summary>
[Table("special_event")]
public sealed class SpecialEventEntity : CommonUnlockEntity
{
    public SpecialEventEntity() { }

    public SpecialEventEntity(SpecialEventType type) => Type = (int)type;

    [Column("group_id")] public int GroupId { get; init; }

    /// <summary>The group of computer players used during the event.</summary>
    [Column("special_event_npc_group_id")] public int SpecialEventNpcGroupId { get; init; }

    /// <summary>During the event the ordinary maps are not drawn.</summary>
    [Column("ignore_normal_map")] public bool IsIgnoreNormalMap { get; init; }

    /// <summary>The kind (<c>SpecialEventType</c>); also exposed as <c>SpecialEventType</c>.</summary>
    [Column("special_event_type_id")] public int Type { get; init; }

    /// <summary>Title of the event notice.</summary>
    [Column("notice_title")] public string NoticeTitle { get; init; } = "";

    /// <summary>A kind-specific parameter; for the race kinds the <c>RaceDetailEntity</c> id of the race.</summary>
    [Column("param_id")] public int ParamId { get; init; }

    public SpecialEventType SpecialEventType => (SpecialEventType)Type;
}
