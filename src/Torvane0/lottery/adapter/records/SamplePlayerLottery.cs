/*
 * Holds the numbers of a ticket as settable values, and can be filled from another IPlayerLottery
 * by a constructor that copies them, so later changes to either object do not reach the other.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of an issued ticket.</summary>
public sealed class SamplePlayerLottery() : IPlayerLottery
{
    public SamplePlayerLottery(IPlayerLottery source) : this()
    {
        LotteryId = source.LotteryId;
        LotteryEventId = source.LotteryEventId;
        Set = source.Set;
        Number = source.Number;
    }

    public int LotteryId { get; set; }
    public int LotteryEventId { get; set; }
    public int Set { get; set; }
    public int Number { get; set; }
}
