/*
 * Checks two dangers of boss matches: thunder that strikes a marked cell, and the giant's hands.
 * Both go through timed stages, so the tests wait for one stage after another, with a limit on
 * each wait.
 */
namespace Torvane0.Tests;

public sealed class BossHazardTests : MatchTest
{
    [Fact]
    public void ThunderIsHarmlessUntilItHasStruck()
    {
        StartMatch();
        var point = PrefabsType.ThunderPoint.InstantiateThis<ThunderPoint>(0, Field)!;
        point.Init(Me, shooter: Me, Me.CurGrid, 0);
        // The thunder appears before it hurts: the player is still alive in this first moment and
        // dies within the next 0.3 seconds.
        Until(() => Scene.Find<Thunder>() is not null, 3);
        Assert.False(Me.IsDead);

        Until(() => Me.IsDead, 0.3f);
        Until(() => !point.IsAlive, 1);
    }

    [Theory]
    [InlineData(OfflineMapType.ExNormal, 2)]
    [InlineData(OfflineMapType.ExEx, 4)]
    public void TheGiantStrikesWithItsHandsAndDrawsThemBack(OfflineMapType type, int hands)
    {
        StartMatch("""
            origin = -4 -3

            [map]
            #########
            #.......#
            #.....H.#
            #########
            """, type: type);
        Assert.Equal(hands, Field.BossHands.Count);

        var hand = Field.BossHands[0];
        // Each wait starts where the last one ended, so the states must come in this order.
        foreach (var state in new[] { BossHand.State.ReadyToAttack, BossHand.State.Attack, BossHand.State.Return, BossHand.State.Normal })
            Until(() => hand.CurState == state, 10);
    }

    [Fact]
    public void AHandAimsAtTheColumnThatItStrikesLeftOfTheMiddleToo()
    {
        StartMatch("""
            origin = -5 -7

            [map]
            ##########
            #.H......#
            ##########
            """, type: OfflineMapType.ExNormal);
        var hand = Field.BossHands[1];
        Until(() => hand.CurState == BossHand.State.Attack, 3);
        // Rounding down matters left of zero: a hand at -2.5 is in column -3, while cutting off
        // the fraction would give -2.
        Assert.Equal(Me.CurGrid.X, Maths.FloorToInt(hand.Node.LocalPosition.X));
    }
}
