/*
 * Covers a battle in which the computer characters are the player's spare lives. xUnit builds the
 * class anew for each test, so each one begins with a fresh match and a rival.
 */
namespace Torvane0.Tests;

public sealed class PartyBattleTests : MatchTest
{
    public PartyBattleTests()
    {
        StartMatch(mode: VorgelGameMode.Gati);

        // Without a rival the battle would be won at once.
        var rival = Node.Create(new PlayerChara { Team = HumanOrBlue.Human, PlayerId = "a-rival-far-away" });
        rival.InitCharaNameAndIndex("こはく", 1, Driver.JoinPlayer);
        Seconds(1);
    }

    [Fact]
    public void SpareLivesFollowTheLeaderAndTakeOverInTurn()
    {
        int[] party = GatiService.CurrentGatiBattlePartyDTO.GetSourceSkinIds();
        Assert.DoesNotContain(Npcs, member => member.IsVisible);
        HoldKey(Key.Right, 1.5);
        Seconds(1);
        // Sorting by distance makes the order of Npcs irrelevant: party[1] follows one cell
        // behind, party[2] two.
        Assert.Equal([(1, party[1]), (2, party[2])], Npcs.Select(member => (Me.CurGrid.X - member.CurGrid.X, member.SkinId)).Order());
        Assert.All(Npcs, member => Assert.True(member.IsVisible));

        Me.KillIfEnable(CauseOfDeath.Death);
        Until(() => !Me.IsDead && Me.Skin.id == party[1]);

        Assert.True(Me.IsInvincible);
        // party[1] has become the player, so only party[2] is left as a spare.
        Assert.Equal(party[2], Assert.Single(Npcs).SkinId);
    }

    [Fact]
    public void AVirusMakesAMonsterOfThePlayerForAWhile()
    {
        Me.ChangeToBlue();
        Until(() => Me.Skin.IsBlue && Field.Enemies.Contains(Me));

        // The time limit is the life of the monster form plus four seconds for the change back.
        Until(() => Me is { IsHumanTeam: true, Skin.IsBlue: false } && !Field.Enemies.Contains(Me), Me.BlueLifeTime + 4);
    }
}
