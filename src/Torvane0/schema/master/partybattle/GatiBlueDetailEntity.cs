namespace Torvane0.Database;

/// <summary>One level of a party-battle monster.</summary>
[Table("gati_blue_detail")]
public sealed class GatiBlueDetailEntity : CommonMasterEntity
{
    [Column("blue_id")] public int BlueId { get; init; }
    [Column("lv")] public int Lv { get; init; }

    /// <summary>How long the transformation lasts, in seconds.</summary>
    [Column("life_time")] public int LifeTime { get; init; }

    [Column("gati_blue_speed_id")] public int GatiBlueSpeedId { get; init; }
}
