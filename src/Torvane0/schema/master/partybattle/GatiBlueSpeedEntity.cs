namespace Torvane0.Database;

/// <summary>A speed class.</summary>
[Table("gati_blue_speed")]
public sealed class GatiBlueSpeedEntity : CommonMasterEntity
{
    /// <summary>Label of the speed.</summary>
    [Column("title")] public string Title { get; init; } = "";

    [Column("speed")] public float Speed { get; init; }
}
