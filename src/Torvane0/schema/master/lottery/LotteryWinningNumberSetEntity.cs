namespace Torvane0.Database;

/// <summary>One winning pair; all rows with the same <c>lottery_winning_number_set_id</c> form one winning number set.</summary>
public sealed class LotteryWinningNumberSetEntity : CommonMasterEntity
{
    public int lottery_winning_number_set_id { get; set; }

    /// <summary>The winning set value.</summary>
    public int lottery_set { get; set; }

    /// <summary>The winning number value.</summary>
    public int lottery_number { get; set; }
}
