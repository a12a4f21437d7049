namespace Torvane0.Lottery;

/// <summary>Told of tickets once they are issued and saved.</summary>
public interface ILotteryEventHandler
{
    void PublishLottery(int lotteryEventId, PublishCampaignDTO publishCampaign, IReadOnlyList<PossessionLotteryDTO> publishedLotteries);
}
