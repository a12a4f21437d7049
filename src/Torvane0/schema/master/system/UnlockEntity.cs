namespace Torvane0.Database;

/// <summary>A named feature switch: the feature is on while a row with its title is unlocked.</summary>
[Table("unlock")]
public sealed class UnlockEntity : CommonUnlockEntity
{
    [Column("title")] public string Title { get; init; } = "";

    /// <summary>Free parameter text of the switch.</summary>
    [Column("parameter")] public string Param { get; init; } = "";
}
