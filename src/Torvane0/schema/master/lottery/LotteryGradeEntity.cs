namespace Torvane0.Database;

/// <summary>One prize grade of an event.</summary>
public sealed class LotteryGradeEntity : CommonMasterEntity
{
    public int lottery_grade_id { get; set; }

    /// <summary>The event it belongs to.</summary>
    public int lottery_event_id { get; set; }

    /// <summary>The <c>LotteryWinningConditionEntity</c> that decides who reaches this grade.</summary>
    public int lottery_winning_condition_id { get; set; }

    /// <summary>The grade in words (not read).</summary>
    public string grade_source { get; set; } = "";

    /// <summary><c>LotteryWinningGrade</c> of the grade.</summary>
    public int winning_grade { get; set; }

    /// <summary>Display name of the grade.</summary>
    public string grade_display_name { get; set; } = "";
}
