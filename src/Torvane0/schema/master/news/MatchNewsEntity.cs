namespace Torvane0.Database;

/// <summary>One news line shown on the matching screen.</summary>
[Table("match_news")]
public sealed class MatchNewsEntity : CommonUnlockEntity
{
    [Column("title")] public string Title { get; init; } = "";
    [Column("priority")] public int Priority { get; init; }

    /// <summary>The modes in which the line shows.</summary>
    [Column("game_mode_type")] public List<VorgelGameMode> GameModes { get; init; } = [];

    /// <summary>0 for always; otherwise the line shows only while that special-event group runs.</summary>
    [Column("special_event_group_id")] public int SpecialEventGroupId { get; init; }
}
