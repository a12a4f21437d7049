namespace Torvane0.Database;

/// <summary>A monster that may enter a map at one place in the order of appearance.</summary>
[Table("blue_appear")]
public sealed class BlueAppearEntity : CommonUnlockEntity
{
    /// <summary>The monster (<c>blue_costume</c> row).</summary>
    [Column("blue_id")] public int BlueId { get; init; }

    /// <summary>Name of the monster for editors.</summary>
    [Column("name")] public string BlueName { get; init; } = "";

    /// <summary>The map's <c>map_id</c>; 0 or less: every map.</summary>
    [Column("stage_id")] public int MapId { get; init; }

    /// <summary>The monster's place in the order of appearance (1 = first).</summary>
    [Column("appear")] public int AppearOrder { get; init; }

    /// <summary>Weight of the row in the draw.</summary>
    [Column("number")] public int Lot { get; init; }

    /// <summary>Skin-change round of the room that the row belongs to.</summary>
    [Column("skin_change_id")] public int SkinChangeId { get; init; }

    /// <summary>The monster is the map's skin for infected humans.</summary>
    [Column("is_stage_infection_skin")] public bool IsInfectionSkin { get; init; }
}
