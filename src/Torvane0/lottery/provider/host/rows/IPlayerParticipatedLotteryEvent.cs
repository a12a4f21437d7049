namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for the player's part in an event.</summary>
public interface IPlayerParticipatedLotteryEvent
{
    int ParticipatedLotteryEventId { get; set; }
    int LotteryEventId { get; set; }
    bool IsAnnouncedWinning { get; set; }
}
