namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for an issued ticket.</summary>
public interface IPlayerLottery
{
    int LotteryId { get; set; }
    int LotteryEventId { get; set; }
    int Set { get; set; }
    int Number { get; set; }
}
