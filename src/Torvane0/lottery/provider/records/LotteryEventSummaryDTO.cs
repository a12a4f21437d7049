/*
 * Joins an event with its prizes, which are copied into a list at once, so a lazy query is read
 * only here.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

/// <summary>An event with all of its prizes.</summary>
public sealed record LotteryEventSummaryDTO(LotteryEventDTO LotteryEventDTO, IReadOnlyList<LotteryPrizeDTO> LotteryPrizeDTOs)
{
    public LotteryEventSummaryDTO(LotteryEvent lotteryEvent, IEnumerable<LotteryPrize> prizes)
        : this(new LotteryEventDTO(lotteryEvent), [.. prizes.Select(prize => new LotteryPrizeDTO(prize))])
    {
    }
}
