using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Application;

/// <summary>The answer to an issue. The count is the number issued, or on failure the number asked for.</summary>
public sealed class LotteryPublishResult(IEnumerable<PossessionLottery>? published, int requestCount)
{
    public int RequestCount { get; set; } = requestCount;

    public IReadOnlyList<PossessionLotteryDTO>? PublishedPossessionLotteries { get; } =
        published?.Select(held => new PossessionLotteryDTO(held)).ToList();

    public bool IsSuccess => PublishedPossessionLotteries is not null;

    public static LotteryPublishResult Failure(int requestCount) => new(null, requestCount);
}
