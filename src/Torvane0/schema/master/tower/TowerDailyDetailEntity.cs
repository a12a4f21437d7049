namespace Torvane0.Database;

/// <summary>A floor of the daily tower.</summary>
[Table("tower_daily_detail")]
public sealed class TowerDailyDetailEntity : CommonMasterEntity
{
    /// <summary>The <c>TowerDetailEntity</c> row whose stage the daily floor plays (the daily tower works on a clone of it).</summary>
    public int tower_detail_id { get; set; }
}
