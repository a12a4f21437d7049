namespace Torvane0.Database;

/// <summary>A value that replaces a tunable for a term, or while a special event runs.</summary>
[Table("parameter_overwrite")]
public sealed class ParameterOverwriteEntity : CommonUnlockEntity
{
    /// <summary>Key of the overridden tunable.</summary>
    [Column("keyword")] public string Keyword { get; init; } = "";

    /// <summary>Value during the override (converted as for <c>parameter</c>).</summary>
    [Column("number")] public float Number { get; init; }

    /// <summary>Special-event group during which the override applies; 0 for none.</summary>
    [Column("special_event_group_id")] public int SpecialEventGroupId { get; init; }
}
