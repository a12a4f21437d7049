/*
 * Checks the in-match screen: the survivor counter, the event log, watch mode, the exit arrow and
 * the wolf points. The match tests call StartMatch, let time pass with Seconds, Until or
 * GameLoop.Step, and then read the scene. The arrow and points tests start no match and call the
 * code under test directly.
 */
namespace Torvane0.Tests;

public sealed class CanvasTests : MatchTest
{
    [Fact]
    public void TheHeaderCountsTheSurvivorsAndLetsThePadHaveItsTaps()
    {
        // Three NPCs and the player make the "4" looked up below.
        StartMatch(npcs: 3);
        Seconds(1.5);

        Assert.Contains("/100", Texts);
        var count = Scene.FindAll<Label>().Single(label => label.PlainText == "4");
        // The hit at the label's centre has to land in the pad, so a label that swallowed taps
        // would fail here.
        Assert.NotNull(HitTest.At(HitTest.ScreenCenter(count))?.GetComponentInParent<GamePadController>());
    }

    [Fact]
    public void TheLogKeepsItsLastSixLinesAndObeysTheSetting()
    {
        StartMatch();
        Player.IsEventLogVisible = true;
        for (var line = 1; line <= 7; line++)
            GameLogController.Instance!.AddLog($"line{line}");

        // Switched off before line8 arrives. Of the seven earlier lines line1 has dropped out,
        // which leaves line2 to line7.
        Player.IsEventLogVisible = false;
        GameLogController.Instance!.AddLog("line8");
        GameLoop.Step();

        Assert.Equal(Enumerable.Range(2, 6).Select(line => $"line{line}"), Texts.Where(text => text.StartsWith("line")));
    }

    [Fact]
    public void WatchingNamesTheLastSurvivorAndThenReturnsToTheResult()
    {
        StartMatch(npcs: 2);
        Me.KillIfEnable(CauseOfDeath.KillOnDebug);
        Until(() => ResultController.I.IsAlive);

        CanvasController.Instance!.OnTapWatchGame();
        Seconds(2);
        Assert.False(ResultController.I!.Node.Active);

        var (loser, winner) = (Npcs[0], Npcs[1]);
        loser.KillIfEnable(CauseOfDeath.KillOnDebug);
        // The dead are only counted out while a monster is about.
        AddMonster();
        Until(() => Scene.FindByPath("Watch/End") is not null);
        Assert.Equal(winner.CharaName, Scene.FindByPath("Watch/End")!.GetComponentInChildren<Label>()!.Text);

        Until(() => !IngameCharaService.IsWatchModeNow, 4);
        Assert.True(ResultController.I.Node.Active);
    }

    [Theory]
    [InlineData(5, 9, 0, 1)]
    [InlineData(5, 1, 0, -1)]
    [InlineData(1, 5, -1, 0)]
    [InlineData(9, 1, 1, -1)]
    [InlineData(1, 9, -1, 1)]
    public void ASearchPointsAtItsTarget(int x, int y, int towardsX, int towardsY)
    {
        var search = Node.Create<ExitSearch>();
        search.Refresh(new GridCell(5, 5), new GridCell(x, y));

        // Turns the arrow's local up vector into world space. A diagonal gives parts of about
        // 0.71, which round to 1, so target (9, 1) seen from (5, 5) reads (1, -1).
        var tip = Vector3.TransformNormal(Vector3.UnitY, search.Node.Tree().Single(node => node.Name == "Arrow").LocalToWorld);
        Assert.Equal((towardsX, towardsY), (Maths.RoundToInt(tip.X), Maths.RoundToInt(tip.Y)));
    }

    [Theory]
    [InlineData(TeamOfWolf.Wolf, 20, 1, false, 160)]
    [InlineData(TeamOfWolf.Human, 3, 2, true, 70)]
    [InlineData(TeamOfWolf.Human, 3, 2, false, 20)]
    [InlineData(TeamOfWolf.Wolf, -4, 1, true, 20)]
    [InlineData(TeamOfWolf.End, 3, 1, true, 0)]
    public void WolfPoints(TeamOfWolf team, int source, int rate, bool won, int points)
    {
        // With the parameter rows gone, no master value can shift the expected points. Human, 3
        // and 2 then give 70 for a win and 20 for a loss.
        MasterDatas.List<ParameterEntity>().Clear();
        IngameService.IsResultWin = won;

        Assert.Equal(points, team.Wp(source, rate));
    }
}
