namespace Torvane0.Database;

/// <summary>How a partial rule compares digits.</summary>
public sealed class LotteryPartialMatchLogicEntity : CommonMasterEntity
{
    /// <summary>The row's id, named by <c>winning_condition_logic_id</c>.</summary>
    public int lottery_partial_match_logic_id { get; set; }

    /// <summary>The target in words (not read).</summary>
    public string match_target_source { get; set; } = "";

    public int partial_match_target_type { get; set; }

    /// <summary>The direction in words (not read).</summary>
    public string direct_type_source { get; set; } = "";

    public int partial_match_direction_type { get; set; }
    public int lottery_partial_match_digit_id { get; set; }
}
