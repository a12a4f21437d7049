/*
 * Draws one held ticket as its set and number, inside a tappable area that the base class receives
 * as _input.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>One of the player's tickets in its row.</summary>
public sealed class SampleLotteryInventoryListRowCellView
    : SampleAnimationRowCellView<SampleLotteryInventoryDTO, SampleLotteryInventoryListRowCellView>
{
    private WinningLotteryConditionsView _winningLotteryConditionsView = null!;

    public override void SetData(SampleLotteryInventoryDTO? data)
    {
        base.SetData(data);
        // Null data, or data without a ticket, leaves the view as it was.
        if (data?.LotteryDTO is { } ticket)
            _winningLotteryConditionsView.SetView(ticket.LotterySet, ticket.LotteryNumber, ticket.PublisherEvent);
    }

    protected override Node Layout() =>
        _input = Tappable(_winningLotteryConditionsView = Node.Create(new WinningLotteryConditionsView(164)));
}
