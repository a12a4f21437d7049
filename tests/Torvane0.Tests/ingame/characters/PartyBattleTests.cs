/*
 * Checks how spare party members trail and replace the leader, and how the player turns into a
 * monster and back, in a Gati match started by the constructor.
 */
namespace Torvane0.Tests;

public sealed class PartyBattleTests : MatchTest
{
    public PartyBattleTests() => StartMatch(mode: VorgelGameMode.Gati);

    [Fact]
    public void Spare_lives_follow_the_leader_and_take_over_in_turn()
    {
        // Walks long enough for the followers to string out one and two cells behind.
        HoldKey(Key.Right, 1.5);
        Seconds(1);
        Assert.Equal([(2, 1), (3, 2)], Npcs.Select(member => (member.SkinId, Me.CurGrid.X - member.CurGrid.X)).Order());

        Me.KillIfEnable(CauseOfDeath.Death);
        Until(() => Me is { IsDead: false, Skin.id: 2 });

        Assert.True(Me.IsInvincible);
        Assert.Equal(3, Assert.Single(Npcs).SkinId);
    }

    [Fact]
    public void A_virus_makes_a_monster_of_the_player_for_a_while()
    {
        Me.ChangeToBlue();
        Until(() => Me.Skin.IsBlue);
        Assert.Contains(Me, Field.Enemies);

        // The wait allows four seconds beyond the monster's lifetime for the change back.
        Until(() => Me is { IsHumanTeam: true, Skin.IsBlue: false }, Me.BlueLifeTime + 4);
        Assert.DoesNotContain(Me, Field.Enemies);
    }
}
