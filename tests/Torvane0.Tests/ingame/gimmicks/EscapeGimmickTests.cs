namespace Torvane0.Tests;

public sealed class EscapeGimmickTests : GimmickTest
{
    private static Valve Valve => Field.Valves.Single();

    private static int Work => Field.CalcValveProgress(Valve.Id);

    [Theory]
    [InlineData(0.75, 801)]
    [InlineData(0.1, 201)]
    public void Letting_go_in_the_middle_of_the_skill_check_adds_the_bonus(double releaseAfter, int work)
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
    [InlineData(10, 999)]
    [InlineData(2400, 2400)]
    public void A_full_bar_never_takes_work_away(int before, int after)
    {
        Play("V", "H");
        IngameCharaService.Update(Me, info => info.ValveDic[Valve.Id] = before);
        Valve.OnCompleteCB!(Me);
        Assert.Equal(after, Work);
    }

    [Fact]
    public void The_valve_wakes_the_panel_and_taps_on_the_panel_open_the_gate()
    {
        SetParam("valve_long_tap", 60);
        SetParam("gate_panel_continuous_tap", 3);
        Play("pV....g", "H", "p = GatePanelTile Id=1 + Block\ng = GoalGateTile Id=1 IsFront=true");
        Assert.Equal([6, 7, 8, 9], Enumerable.Range(4, 9).Where(x => IsWall(x, 4)));
        Walk(Key.Up);
        Act();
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
    public void A_race_gate_opens_for_whoever_has_been_to_the_check_point()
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
    public void Only_the_active_flag_blocks_and_counts_those_round_it()
    {
        Play("", "H.F...F");
        Field.ActivateBigFlagById(1);
        Seconds(0.1);
        Assert.Equal((true, false), (IsWall(4, 3), IsWall(8, 3)));
        Walk(Key.Right);
        Assert.Equal(1, Field.GetActiveBigFlagIdByGrid(Me.CurGrid));
        Assert.Equal(-1, Field.GetActiveBigFlagIdByGrid(new GridCell(7, 3)));
    }
}
