namespace Torvane0.Database;

/// <summary>One entry of a mark group: which option a set value shows.</summary>
public sealed class LotteryOptionSetEntity : CommonMasterEntity
{
    /// <summary>The group id, named by <c>LotteryEventEntity.lottery_option_set_id</c>.</summary>
    public int lottery_option_set_id { get; set; }

    public int lottery_set { get; set; }

    /// <summary>The option of that set: an integer written as text.</summary>
    public string option_id { get; set; } = "";
}
