/*
 * Reads and writes the box states in a player's search row and works out the chance of the next
 * box. The counts go through GetState for boxes 1 to MaxBoxes, CalcHitRate turns them into a
 * percentage, and CalcStateTreasureRewardThumb draws against that. The drawn state is returned and
 * not written to the row.
 */
using static Torvane0.Outgame.StateTreasureRewardThumb;

namespace Torvane0.Outgame;

/// <summary>The boxes of a round, numbered from 1, and the odds of the next.</summary>
public static class PlayerTreasureSearchEntityExt
{
    /// <summary>
    /// GetState and SetState name one field for each box, so a change here needs a matching change
    /// in both.
    /// </summary>
    public const int MaxBoxes = 3;

    /// <summary>
    /// A number outside 1 to 3 gives the state with value 0.
    /// </summary>
    public static StateTreasureRewardThumb GetState(this PlayerTreasureSearchEntity row, int index) =>
        (StateTreasureRewardThumb)(index switch { 1 => row.State1, 2 => row.State2, 3 => row.State3, _ => 0 });

    public static void SetState(this PlayerTreasureSearchEntity row, int index, StateTreasureRewardThumb state)
    {
        // Fields of other boxes get their own value back, so a number outside 1 to 3 changes
        // nothing.
        row.State1 = index == 1 ? (int)state : row.State1;
        row.State2 = index == 2 ? (int)state : row.State2;
        row.State3 = index == 3 ? (int)state : row.State3;
    }

    public static int CountState(this PlayerTreasureSearchEntity row, StateTreasureRewardThumb state) =>
        Enumerable.Range(1, MaxBoxes).Count(index => row.GetState(index) == state);

    public static int CountOpened(this PlayerTreasureSearchEntity row) => MaxBoxes - row.CountState(ReadyToReceive);

    /// <summary>In percent. It grows with each miss, and the last box is certain when all others missed.</summary>
    public static float CalcHitRate(this PlayerTreasureSearchEntity row, TreasureSearchType type)
    {
        var (boxes, misses) = (type.TreasureCount(), row.CountState(Miss1) + row.CountState(Miss2));
        // The order of the cases matters. With three boxes, 0, 1 and 2 misses give rate1, rate2
        // and 100. With two boxes, 0 misses already gives rate2 and 1 miss gives 100. Once the
        // hits reach the number of boxes, the rate is 0.
        return row.CountState(Hit) >= boxes ? 0
            : misses == boxes - 1 ? 100
            : misses == boxes - 2 ? MasterDatas.GetParam("treasure_search_hit_rate2")
            : misses == 0 ? MasterDatas.GetParam("treasure_search_hit_rate1")
            : 0;
    }

    /// <summary>
    /// A rate of 30 hits on draws below 30, and a rate of 0 never hits. A miss is split between
    /// Miss1 and Miss2 by a second draw; CalcHitRate counts both alike.
    /// </summary>
    public static StateTreasureRewardThumb CalcStateTreasureRewardThumb(this PlayerTreasureSearchEntity row, TreasureSearchType type) =>
        row.CalcHitRate(type) > Rng.Range(0, 100) ? Hit : Rng.Range(0, 2) == 0 ? Miss1 : Miss2;
}
