namespace Torvane0.Database;

/// <summary>A winning ticket: its grade and prize and whether the prize was granted.</summary>
public sealed class PlayerWinningLotteryEntity : CommonPlayerEntity
{
    [Key] public int WinningLotteryId;
    public int LotteryId;
    public int GradeId;
    public int PrizeId;
    public bool IsGrantedPrize;
}
