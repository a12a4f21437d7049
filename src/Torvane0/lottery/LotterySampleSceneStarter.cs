namespace Torvane0.Lottery;

public interface ILotterySampleSceneStarterDelegate
{
    /// <summary>Told every item of every winning ticket, in ticket order.</summary>
    void LotteryEffectCompleted(IEnumerable<(RewardType Type, int Quantity)> wonItems);
}

/// <summary>Starts the lottery and issues its tickets.</summary>
// TODO(lottery): issuing, drawing and the three lists
public sealed class LotterySampleSceneStarter
{
    public ILotterySampleSceneStarterDelegate? Delegate { get; set; }

    public Task PublishLotteryTicketAsync(CancellationToken cancellationToken = default) => Task.CompletedTask;

    public Task ExecuteLotteryAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public void ShowLotteryPrizes() { }

    public void ShowLotteryTickets() { }

    public void ShowWonLotteryTickets() { }
}
