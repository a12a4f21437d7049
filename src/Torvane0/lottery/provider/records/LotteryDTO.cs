/*
 * Copies a ticket entity into a plain record, together with its event, so that a reader needs no
 * entity.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

using Lottery = Domain.Entity.Lottery;

/// <summary>A ticket.</summary>
public sealed record LotteryDTO(int LotteryId, int LotterySet, int LotteryNumber, LotteryEventDTO PublisherEvent)
{
    public LotteryDTO(Lottery source)
        : this(source.LotteryId, source.LotterySet, source.LotteryNumber, new LotteryEventDTO(source.PublisherEvent))
    {
    }
}
