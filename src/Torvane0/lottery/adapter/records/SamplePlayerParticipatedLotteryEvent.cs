/*
 * Holds the player's part in an event as two ids and a flag, all settable, and can be filled from
 * another IPlayerParticipatedLotteryEvent by copying, so setting the flag on the copy leaves the
 * source unchanged.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of the player's part in an event.</summary>
public sealed class SamplePlayerParticipatedLotteryEvent() : IPlayerParticipatedLotteryEvent
{
    public SamplePlayerParticipatedLotteryEvent(IPlayerParticipatedLotteryEvent source) : this()
    {
        ParticipatedLotteryEventId = source.ParticipatedLotteryEventId;
        LotteryEventId = source.LotteryEventId;
        IsAnnouncedWinning = source.IsAnnouncedWinning;
    }

    public int ParticipatedLotteryEventId { get; set; }
    public int LotteryEventId { get; set; }
    public bool IsAnnouncedWinning { get; set; }
}
