namespace Torvane0.Database;

/// <summary>Tuning of the tapping gacha of one gacha term.</summary>
public sealed class ConsecutiveTapGachaParamEntity : CommonMasterEntity
{
    /// <summary>The gacha term this row tunes.</summary>
    public int gacha_term_id { get; set; }

    public int bg_id { get; set; }

    /// <summary>Seconds of the first tapping phase.</summary>
    public int time_0 { get; set; }

    /// <summary>Tapping time of the extra phase after a rewarded video, seconds.</summary>
    public int time_1 { get; set; }

    public int min_score { get; set; }

    /// <summary>Greatest draw count and top score (the best result, the end of the moving ground, the <c>Rainbow</c> colour).</summary>
    public int max_score { get; set; }

    /// <summary>First score threshold of the score text colour; 100 without a row.</summary>
    public int score_colord_0 { get; set; }

    /// <summary>Second threshold; 200 without a row.</summary>
    public int score_colord_1 { get; set; }

    /// <summary>Third threshold; 300 without a row.</summary>
    public int score_colord_2 { get; set; }
}
