/*
 * Checks who wins a survival match, which place the dead receive, and what happens when a match
 * cannot load or follows another. Most tests begin in StartWithMonster, which waits until a
 * monster is on the field, then kill players and read the result from IngameService or the result
 * screen.
 */
namespace Torvane0.Tests;

public sealed class SurvivalEndingTests : MatchTest
{
    [Fact]
    public void TheLastHumanLeftWins()
    {
        StartWithMonster(npcs: 2);
        // One of two NPCs falls, so one rival is left and no result may show yet.
        Npcs[0].KillIfEnable(CauseOfDeath.KillOnDebug);
        Seconds(2);
        Assert.False(IngameService.IsResultShown);

        MainController.KillAllOnDebug();
        Until(() => IngameService.IsResultWin, 2);
        Assert.True(Me.IsWinner);
    }

    /// <summary>
    /// The place is the number of NPCs still alive plus one: 1 gives place 2, and 99 gives place
    /// 100. The experience must match that place's row.
    /// </summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(99, 100)]
    public void APlayerWhoDiesIsPlacedRightBehindThoseStillAlive(int npcs, int place)
    {
        StartWithMonster(npcs);
        var exp = Player.Exp;
        Me.KillIfEnable(CauseOfDeath.Blue);
        Assert.True(IngameService.IsResultLose);
        Until(() => Scene.Find<ResultController>() is not null);
        Assert.Equal(IngameResultService.GetCopiedResult(place).Exp, Player.Exp - exp);
        Assert.Contains(Texts, text => text.Contains($"{place}"));
    }

    [Fact]
    public void DyingLastOfAllStillWins()
    {
        StartWithMonster(npcs: 0);
        Me.KillIfEnable(CauseOfDeath.Blue);
        Assert.True(IngameService.IsResultWin);
    }

    [Fact]
    public void TheFallOfTheSameAccountOnAnotherDeviceEndsNothing()
    {
        StartWithMonster(npcs: 1);
        // The event names the player's own id but no character has died here, so the match must go
        // on.
        PhotonManager.I.RaiseEvent(RaiseEventType.HumanFell, Me.PlayerId, Receivers.All);
        Seconds(2);
        Assert.False(IngameService.IsResultShown);
    }

    [Fact]
    public void AMissingMapSendsThePlayerHomeWithItsError()
    {
        IngameService.SetMapId(TestMapId + 1);
        SceneType.Ingame.Load();
        Until(() => IngameResultService.IngameResultInfo.HasError);
        Assert.Equal(ErrorTypeIngame.FailedToLoadMap, IngameResultService.IngameResultInfo.ErrorType);
        Until(() => SceneType.Outgame.IsNow());
        TakeErrors();
    }

    [Fact]
    public void ANewMatchForgetsTheResultThatAnEarlierLossLeftPending()
    {
        StartMatch(mode: VorgelGameMode.DravikFive);
        // The callback is remembered before the loss replaces it. The next match must bring back
        // this same delegate, or the old escape's reward could run in a later match.
        var idle = ResultController.GetDravikFiveRewardCb;
        Driver.ShowResultLose();
        Until(() => ResultController.GetDravikFiveRewardCb != idle);

        StartMatch();
        Assert.Equal(idle, ResultController.GetDravikFiveRewardCb);
    }

    /// <summary>The dead leave the list of survivors only once a monster is out; this one is walled in.</summary>
    private static void StartWithMonster(int npcs)
    {
        StartMatch("""
            [map]
            ############
            #H.......#M#
            #........###
            ############
            """, npcs: npcs);
        AddMonster();
        Seconds(2);
    }
}
