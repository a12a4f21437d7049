namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>The player's part in an event, and whether its results have been shown.</summary>
public sealed class ParticipatedLotteryEvent(int participatedLotteryEventId, LotteryEvent? lotteryEvent, bool isAnnouncedWinning)
{
    public int ParticipatedLotteryEventId => participatedLotteryEventId;
    public LotteryEvent LotteryEvent { get; } = ValidationHelper.ThrowIfNull(lotteryEvent, "ParticipatedLotteryEvent.LotteryEvent");
    public bool IsAnnouncedWinning { get; private set; } = isAnnouncedWinning;

    public void AnnounceWinning() => IsAnnouncedWinning = true;
}
