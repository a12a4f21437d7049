namespace Torvane0.Database;

/// <summary>Source group of a party-battle monster.</summary>
[Table("gati_blue_group")]
public sealed class GatiBlueGroupEntity : CommonUnlockEntity
{
    [Column("blue_id")] public int BlueId { get; init; }

    /// <summary>The skin group whose skins count as the monster.</summary>
    [Column("source_group")] public string SourceGroup { get; init; } = "";
}
