namespace Torvane0.Database;

/// <summary>A tower season.</summary>
[Table("tower_term")]
public sealed class TowerTermEntity : CommonUnlockEntity
{
    /// <summary>Comma list of the towers of the term.</summary>
    [Column("tower_ids")] public int[] TowerIds { get; init; } = [];
}
