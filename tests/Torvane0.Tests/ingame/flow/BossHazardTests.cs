/*
 * Checks the timing and aim of the dangers in boss matches: thunder strikes and the giant's hands.
 * The tests wait for one phase after another, so each limit runs from the end of the phase before.
 */
namespace Torvane0.Tests;

public sealed class BossHazardTests : MatchTest
{
    [Fact]
    public void Thunder_is_harmless_until_it_has_struck()
    {
        StartMatch();
        var point = PrefabsType.ThunderPoint.InstantiateThis<ThunderPoint>(0, Field)!;
        point.Init(Me, shooter: Me, Me.CurGrid, 0);
        Until(() => Scene.Find<Thunder>() is not null, 3);
        // The thunder is already in the scene here but must not kill yet; the death has to follow
        // within 0.3 seconds.
        Assert.False(Me.IsDead);

        Until(() => Me.IsDead, 0.3f);
        Until(() => !point.IsAlive, 1);
    }

    [Theory]
    [InlineData(OfflineMapType.ExNormal, 2)]
    [InlineData(OfflineMapType.ExEx, 4)]
    public void The_giant_strikes_with_its_hands_and_draws_them_back(OfflineMapType type, int hands)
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
        // Each wait starts where the last one ended, so the states have to come in this order.
        foreach (var state in new[] { BossHand.State.ReadyToAttack, BossHand.State.Attack, BossHand.State.Return, BossHand.State.Normal })
            Until(() => hand.CurState == state, 10);
    }

    [Fact]
    public void A_hand_aims_at_the_column_that_it_strikes_left_of_the_middle_too()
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
        // The start is at x = -5 + 2 = -3. Left of zero, rounding down matters: -2.5 floors to -3,
        // whereas a plain cast would give -2.
        Assert.Equal(Me.CurGrid.X, Maths.FloorToInt(hand.Node.LocalPosition.X));
    }
}
