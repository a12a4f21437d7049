namespace Torvane0.Database;

/// <summary>A text that no player name may contain.</summary>
[Table("ng_name")]
public sealed class NgNameEntity : CommonMasterEntity
{
    /// <summary>Forbidden text: a player name that contains it anywhere is refused.</summary>
    [Column("name")] public string Name { get; init; } = "";

    /// <summary>Player id of the row.</summary>
    [Column("user_id")] public string PlayerId { get; init; } = "";
}
