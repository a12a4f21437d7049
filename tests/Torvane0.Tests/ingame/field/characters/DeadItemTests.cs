/*
 * Checks how many keys a tap moves from a dead human to the player, and whether the body still
 * offers keys afterwards.
 */
namespace Torvane0.Tests;

public sealed class DeadItemTests : MatchTest
{
    /// <summary>
    /// The number taken is the smaller of the free room and the dead human's keys: with limit 6, 5
    /// held and 4 offered, 1 moves. Someone who died with the full limit, as in 3 of 3, gives none.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 2, 2)]
    [InlineData(3, 2, 2, 1)]
    [InlineData(3, 3, 2, 0)]
    [InlineData(3, 0, 3, 0)]
    [InlineData(6, 5, 4, 1)]
    [InlineData(6, 2, 5, 4)]
    public void ATapTakesAsManyOfADeadHumansKeysAsFit(int limit, int mine, int theirs, int taken)
    {
        SetParam("has_bluekey_count_limit", limit);
        StartMatch(npcs: 2);
        var dead = Npcs[0];
        Put(dead, Me.CurGrid.X, Me.CurGrid.Y);
        (Me.BlueKeyCount, dead.BlueKeyCount) = (mine, theirs);
        dead.KillIfEnable(CauseOfDeath.KillOnDebug);
        Seconds(0.1);

        HoldKey(Key.Space, 0.1);

        Assert.Equal((mine + taken, theirs - taken), (Me.BlueKeyCount, dead.BlueKeyCount));
        Assert.Equal(theirs < limit && taken < theirs, dead.DeadItem.Type == TreasureType.BlueKey);
    }
}
