namespace Torvane0.Database;

/// <summary>The rule by which a ticket wins.</summary>
public sealed class LotteryWinningConditionEntity : CommonMasterEntity
{
    public int lottery_winning_condition_id { get; set; }

    /// <summary>The rule in words (not read).</summary>
    public string logic_type { get; set; } = "";

    /// <summary><c>LotteryWinningConditionLogicType</c> of the rule; a value outside 1 to 5 is a data error.</summary>
    public int winning_condition_logic_type { get; set; }

    /// <summary>For the two partial rules: the <c>lottery_partial_match_logic_id</c> of the partial-match row.</summary>
    public int winning_condition_logic_id { get; set; }

    /// <summary>The group of <c>LotteryWinningNumberSetEntity</c> rows that hold the winning set and number pairs.</summary>
    public int lottery_winning_number_set_id { get; set; }

    /// <summary>Explanation of the condition shown to the player.</summary>
    public string display_explain { get; set; } = "";
}
