/*
 * Checks the ways out of a match: valves turned by holding space, the panel and gate that follow
 * them, the race gate with its check point, and the big flags. Progress is read from Field, which
 * the valve and panel write to as the player works, and an open gate shows as a cell that is no
 * longer a wall. Parameters are set before Play, so that the match starts with them.
 */
namespace Torvane0.Tests;

public sealed class EscapeGimmickTests : GimmickTest
{
    private static Valve Valve => Field.Valves.Single();

    private static int Work => Field.CalcValveProgress(Valve.Id);

    /// <summary>
    /// The release time counts from the moment the skill check appears, not from the key press.
    /// Letting go after 0.75 seconds ends at 801 and after 0.1 at only 201; the check closes in
    /// both cases.
    /// </summary>
    [Theory]
    [InlineData(0.75, 801)]
    [InlineData(0.1, 201)]
    public void LettingGoInTheMiddleOfTheSkillCheckAddsTheBonus(double releaseAfter, int work)
    {
        Play("V", "H");
        Walk(Key.Up);
        Input.Queue.KeyDown(Key.Space);
        Until(() => Scene.Find<SkillCheck>() is not null);
        Seconds(releaseAfter);
        Input.Queue.KeyUp(Key.Space);
        Seconds(1.2);
        Assert.Equal(work, Work);
        Assert.Null(Scene.Find<SkillCheck>());
    }

    [Theory]
    [InlineData(VorgelGameMode.DravikFive)]
    [InlineData(VorgelGameMode.Wolf)]
    public void NobodyGoesOnTurningAfterACatchOrAsAMonster(VorgelGameMode mode)
    {
        SetParam("is_enable_block_lonely_wolf_result", 1);
        Play("V", "H", mode: mode);
        Walk(Key.Up);
        Input.Queue.KeyDown(Key.Space);
        Seconds(1);
        if (mode == VorgelGameMode.Wolf)
            Me.ChangeToBlue();
        else
            Me.KillIfEnable(CauseOfDeath.Blue);

        // Space is still held here. The lower bound of 1 proves that turning had begun, without
        // which an unchanged value would prove nothing.
        int work = Work;
        Seconds(1);
        Assert.InRange(work, 1, Work);
        Assert.Equal(work, Work);
    }

    [Theory]
    [InlineData(10, 999)]
    [InlineData(2400, 2400)]
    public void AFullBarNeverTakesWorkAway(int before, int after)
    {
        Play("V", "H");
        // Work is written straight into the player's record, then the completion callback is
        // called by hand. It lifts 10 to 999 but leaves 2400, which is already higher.
        IngameCharaService.Update(Me, info => info.ValveDic[Valve.Id] = before);
        Valve.OnCompleteCB!(Me);
        Assert.Equal(after, Work);
    }

    [Fact]
    public void TheValveWakesThePanelAndTapsOnThePanelOpenTheGate()
    {
        SetParam("valve_long_tap", 60);
        SetParam("gate_panel_continuous_tap", 3);
        Play("pV....g", "H", "p = GatePanelTile Id=1 + Block\ng = GoalGateTile Id=1 IsFront=true");
        // The gate drawn at x = 8 blocks four cells, from 6 to 9. Counting starts at 4 to leave
        // out the panel at 2 and the valve at 3.
        Assert.Equal([6, 7, 8, 9], Enumerable.Range(4, 9).Where(x => IsWall(x, 4)));
        Walk(Key.Up);
        Act();
        // Tapping the panel before the valve is done must count for nothing, or the three taps
        // below would prove less.
        Assert.Equal(0, Field.CalcGatePanelProgress(1));

        Walk(Key.Right, Key.Up);
        Act(1.6);
        Assert.Contains("脱出バルブ解除", Texts);

        Walk(Key.Left, Key.Up);
        for (var tap = 0; tap < 3; tap++)
            Act();
        Seconds(1.2);
        Assert.Contains("脱出ゲート開放", Texts);
        Assert.False(IsWall(8, 4));
    }

    [Fact]
    public void ARaceGateOpensForWhoeverHasBeenToTheCheckPoint()
    {
        Play(".c....g", "H", "c = CheckedObject CheckId=1 IsRaceCheckPoint=true\ng = GoalGateTile Id=1", VorgelGameMode.Race);
        Assert.True(IsWall(8, 4));
        Walk(Key.Right, Key.Up);
        Act();
        Seconds(2.5);
        Assert.False(IsWall(8, 4));
        Assert.NotNull(Scene.Find<GimmickRaceFlag>());
    }

    [Fact]
    public void OnlyTheActiveFlagBlocksAndCountsThoseRoundIt()
    {
        Play("", "H.F...F");
        Field.ActivateBigFlagById(1);
        Seconds(0.1);
        Assert.Equal((true, false), (IsWall(4, 3), IsWall(8, 3)));
        var border = Field.GetTilemap("FlagArea")!;
        // The border surrounds the flag at (4, 3) without covering its own cell, and the cell
        // beside the inactive flag at (8, 3) has none.
        Assert.Equal((true, false, false), (border.HasTile(new(5, 3)), border.HasTile(new(4, 3)), border.HasTile(new(7, 3))));
        Walk(Key.Right);
        Assert.Equal(1, Field.GetActiveBigFlagIdByGrid(Me.CurGrid));
        Assert.Equal(-1, Field.GetActiveBigFlagIdByGrid(new GridCell(7, 3)));
    }
}
