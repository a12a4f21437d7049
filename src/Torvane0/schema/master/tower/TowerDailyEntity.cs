namespace Torvane0.Database;

/// <summary>A daily tower.</summary>
[Table("tower_daily")]
public sealed class TowerDailyEntity : CommonMasterEntity
{
    /// <summary>Comma list of the gacha groups drawn by the daily tower's piece gacha and video gacha.</summary>
    public string gacha_group_ids { get; set; } = "";
}
