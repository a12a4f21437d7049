namespace Torvane0.Database;

/// <summary>How many digits a partial rule compares.</summary>
public sealed class LotteryPartialMatchDigitEntity : CommonMasterEntity
{
    public int lottery_partial_match_digit_id { get; set; }
    public int partial_match_digit_count { get; set; }
}
