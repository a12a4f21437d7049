/*
 * Links an event and a grade to an item set by id, as LoadPrizes copies them, without checking
 * that they exist.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of a grade's prize.</summary>
public sealed class SampleLotteryPrize : ILotteryPrize
{
    public int LotteryPrizeId { get; set; }
    public int LotteryEventId { get; set; }
    public int LotteryGradeId { get; set; }
    public int LotteryPrizeItemSetId { get; set; }
}
