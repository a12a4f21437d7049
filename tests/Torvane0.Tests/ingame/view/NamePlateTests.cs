/*
 * Checks that a name plate follows its character, goes when the character goes, drops behind the
 * living after a death and shows the current team. The tests change a character, let time pass or
 * raise the refresh event, and then read the plate that PlateOf finds.
 */
namespace Torvane0.Tests;

public sealed class NamePlateTests : MatchTest
{
    [Fact]
    public void APlateKeepsOverItsCharacterWhileTheViewScrollsAndGoesWithIt()
    {
        StartMatch(npcs: 2);
        var plate = PlateOf(Me);

        Input.Queue.KeyDown(Key.Right);
        Seconds(1);
        // The right key is still down here, so a plate lagging behind the moving view would miss
        // the projected point.
        Assert.Equal(Camera.Main!.WorldToScreen(Me.Node.Position + plate.Offset).XY, plate.Node.Position.XY);

        var npc = Npcs[0];
        var other = PlateOf(npc);
        npc.Node.Destroy();
        Settle();
        Assert.False(other.IsAlive);
    }

    [Fact]
    public void TheNamesOfTheDeadStandBehindThoseOfTheLiving()
    {
        StartMatch(npcs: 2);

        Npcs[1].KillIfEnable(CauseOfDeath.Barrier);
        Seconds(1);

        var (living, dead) = (PlateOf(Npcs[0]), PlateOf(Npcs[1]));
        Assert.True(dead.Node.SiblingIndex < living.Node.SiblingIndex);
        Assert.True(dead.GetComponent<CanvasGroup>()!.Alpha < living.GetComponent<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void ACharacterOfNormalRankShowsItsTeamAndFollowsAChange()
    {
        StartMatch();
        EventGameService.PlayerEventEntityInOneGame.TeamId = 1;

        foreach (var team in new[] { ZurezovTeam.Red, ZurezovTeam.Blue })
        {
            Me.CurTeam = team;
            GlobalEventDispatcher.Invoke(DispatchEventType.RefreshCharaName);
            // The intersection keeps just the two team names, so a Red node left over after the
            // change to Blue fails the test.
            Assert.Equal([$"{team}"], PlateOf(Me).Node.Tree().Select(node => node.Name).Intersect(["Red", "Blue"]));
        }
    }

    /// <summary>
    /// Hidden plates count too, and Single throws unless exactly one plate targets the character.
    /// </summary>
    private static CharaName PlateOf(PlayerChara chara) =>
        Scene.FindAll<CharaName>(includeInactive: true).Single(plate => plate.Target == chara);
}
