using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

/// <summary>A ticket's win of one grade.</summary>
public sealed record WinningLotteryDTO(
    int WinningLotteryId, LotteryDTO Lottery, LotteryGradeDTO LotteryGrade, LotteryPrizeDTO LotteryPrize, bool IsGrantedPrize)
{
    public bool IsGrantedPrize { get; set; } = IsGrantedPrize;

    public WinningLotteryDTO(WinningLottery source) : this(
        source.WinningLotteryId,
        new LotteryDTO(source.Lottery),
        new LotteryGradeDTO(source.LotteryGrade),
        new LotteryPrizeDTO(source.LotteryPrize),
        source.IsGrantedPrize)
    {
    }
}

/// <summary>A grade, its prize and the player's tickets that won it, if any.</summary>
public sealed record GradeResult(LotteryGradeDTO Grade, LotteryPrizeDTO Prize, IReadOnlyList<WinningLotteryDTO> Winners);
