namespace Torvane0.Database;

/// <summary>One item of a prize; all rows with the same <c>lottery_prize_item_set_id</c> form the prize's items.</summary>
public sealed class LotteryPrizeItemSetEntity : CommonMasterEntity
{
    public int lottery_prize_item_set_id { get; set; }

    /// <summary>The item kind in words (not read).</summary>
    public string item_type_source { get; set; } = "";

    /// <summary>The item kind as a <c>RewardType</c> value; the prize view shows it with the reward thumbnail of that kind.</summary>
    public int item_type { get; set; }

    /// <summary>Id of the item within its kind, for kinds that need one.</summary>
    public int item_id { get; set; }

    /// <summary>How many are given.</summary>
    public int item_quantity { get; set; }

    /// <summary>Option text passed with the item to the prize display.</summary>
    public string option_id { get; set; } = "";

    /// <summary>1 marks the main item of the prize; any other value is false.</summary>
    public int is_core_reward { get; set; }
}
