namespace Torvane0.Database;

/// <summary>The prize of a grade.</summary>
public sealed class LotteryPrizesEntity : CommonMasterEntity
{
    public int lottery_prize_id { get; set; }
    public int lottery_event_id { get; set; }

    /// <summary>The grade that wins this prize.</summary>
    public int lottery_grade_id { get; set; }

    /// <summary>The group of <c>LotteryPrizeItemSetEntity</c> rows given as this prize.</summary>
    public int lottery_prize_item_set_id { get; set; }
}
