namespace Torvane0.Database;

/// <summary>A time-limited parameter of an event.</summary>
public sealed class GatherLimitedTimeParamEntity : CommonUnlockEntity
{
    public int gather_id { get; set; }
    public int param_type { get; set; }

    /// <summary>The value; its meaning depends on the type.</summary>
    public int param_value { get; set; }
}
