namespace Torvane0.Lottery;

/// <summary>Starts the lottery and issues its tickets.</summary>
public sealed class LotterySampleSceneStarter
{
    // TODO(lottery): issue a ticket
    public Task PublishLotteryTicketAsync(CancellationToken cancellationToken = default) => Task.CompletedTask;
}
