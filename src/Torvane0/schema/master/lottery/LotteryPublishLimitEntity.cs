namespace Torvane0.Database;

/// <summary>An issue limit the player can choose.</summary>
public sealed class LotteryPublishLimitEntity : CommonMasterEntity
{
    public int lottery_publish_limit_id { get; set; }

    /// <summary>The number of tickets the limit allows.</summary>
    public int publish_limit_quantity { get; set; }
}
