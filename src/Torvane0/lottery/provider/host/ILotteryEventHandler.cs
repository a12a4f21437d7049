using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>Told of tickets once they are issued and saved.</summary>
public interface ILotteryEventHandler
{
    void PublishLottery(int lotteryEventId, PublishCampaignDTO publishCampaign, IReadOnlyList<PossessionLotteryDTO> publishedLotteries);
}
