/*
 * Checks who wins a survival match, which place a dead player gets, and how a match that fails or
 * is replaced is cleaned up. Most tests start with a walled-in monster, so that deaths come only
 * from the test's own calls. The result is then read from IngameService, from the experience
 * gained or from the texts on the screen.
 */
namespace Torvane0.Tests;

public sealed class SurvivalEndingTests : MatchTest
{
    [Fact]
    public void The_last_human_left_wins()
    {
        StartWithMonster(npcs: 2);
        Npcs[0].KillIfEnable(CauseOfDeath.KillOnDebug);
        Seconds(2);
        // Of three humans two are still alive, so the match must go on.
        Assert.False(IngameService.IsResultShown);

        MainController.KillAllOnDebug();
        Until(() => IngameService.IsResultWin, 2);
        Assert.True(Me.IsWinner);
    }

    /// <summary>
    /// The place is the number of survivors plus one: with 99 computer humans alive, the player
    /// comes 100th.
    /// </summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(99, 100)]
    public void A_player_who_dies_is_placed_right_behind_those_still_alive(int npcs, int place)
    {
        StartWithMonster(npcs);
        // Read before the death, because the reward is checked as the difference between then and
        // the result screen.
        var exp = Player.Exp;
        Me.KillIfEnable(CauseOfDeath.Blue);
        Assert.True(IngameService.IsResultLose);
        Until(() => Scene.Find<ResultController>() is not null);
        Assert.Equal(IngameResultService.GetCopiedResult(place).Exp, Player.Exp - exp);
        Assert.Contains(Texts, text => text.Contains($"{place}"));
    }

    [Fact]
    public void Dying_last_of_all_still_wins()
    {
        StartWithMonster(npcs: 0);
        Me.KillIfEnable(CauseOfDeath.Blue);
        // With nobody left alive the same count gives place 1, which is a win.
        Assert.True(IngameService.IsResultWin);
    }

    [Fact]
    public void A_missing_map_sends_the_player_home_with_its_error()
    {
        // The id after the test map's has no map, so loading fails, and the scene is loaded
        // directly to let that happen.
        IngameService.SetMapId(TestMapId + 1);
        SceneType.Ingame.Load();
        Until(() => IngameResultService.IngameResultInfo.HasError);
        Assert.Equal(ErrorTypeIngame.FailedToLoadMap, IngameResultService.IngameResultInfo.ErrorType);
        Until(() => SceneType.Outgame.IsNow());
        TakeErrors();
    }

    [Fact]
    public void A_new_match_forgets_the_result_that_an_earlier_loss_left_pending()
    {
        StartMatch(mode: VorgelGameMode.DravikFive);
        var idle = ResultController.GetDravikFiveRewardCb;
        Driver.ShowResultLose();
        // The callback is static and outlives a match. Waiting until it has changed makes sure
        // that the next start really has something to reset.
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
        // The monster has to be out before a test kills anybody, and the two seconds let the match
        // take note of it.
        AddMonster();
        Seconds(2);
    }
}
