/*
 * Checks three parts of the home scene that follow shared state: the skin plate, the footer and
 * the pause of the attack tutorial. The plate reads the player's copies when the scene loads. The
 * footer and the tutorial are watched while the state changes around them.
 */
namespace Torvane0.Tests;

public sealed class HomeWidgetTests : HomeTest
{
    /// <summary>
    /// Copies count to 3 for the other colour, and those beyond it count to 5 for the evolution: 4
    /// copies show 1/5, and 9 leave 6, capped at 5/5.
    /// </summary>
    [Theory]
    [InlineData(2, "2/3", true, false, false)]
    [InlineData(4, "1/5", false, true, true)]
    [InlineData(9, "5/5", false, true, false)]
    public void TheSkinPlateCountsTowardsTheOtherColourAndThenTheEvolution(int copies, string text, bool normal, bool evolve, bool fade)
    {
        // The base constructor has already added a skin with id 1, which would clash with the one
        // below.
        MasterDatas.List<SkinEntity>().Clear();
        AddMaster(new SkinEntity
        {
            id = 1,
            PrefabId = 1,
            SkinSize = SkinSize.M,
            Rarity = 2,
            CountForSkinChange = 3,
            ChangeSkinId = 1001,
            CountForEvolve = 5,
            EvolveSkinId = 2001,
        });
        SkinService.GetOriginalPlayerSkin(1).Count = copies;

        Arrive();

        var plate = Scene.Find<SkinInfoComponents>()!;
        Assert.Equal([true, true, false, false], plate.StarParent.Children.Select(star => star.Active));
        Assert.Equal(
            (text, normal, !normal, evolve, fade),
            (plate.TextProgress.Text, plate.SliderNormal.Node.Active, plate.SliderMax.Node.Active, plate.SliderEvolve.Node.Active,
                plate.SliderMaxFade.Node.Active));
    }

    [Fact]
    public void TheFooterStaysAwayForAsLongAsADungeonIsPlayed()
    {
        Arrive();
        var footer = OutgameCommonFooter.Instance!;
        // Dungeon 2 comes first so that the second step proves the same footer returns, not just
        // that it was never hidden.
        foreach (var (dungeonId, isShown) in new[] { (2, false), (1, true) })
        {
            AttackDataService.I.PlayerAttackDungeonData.OnNext(new(PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(dungeonId), 1));
            Settle();
            Assert.Equal(isShown, footer.Node.Active);
        }
    }

    [Fact]
    public void TheAttackTutorialLiftsOnlyItsOwnPause()
    {
        var flags = AttackFlagService.I.Data;
        var tutorial = AttackHomeTutorial.ShowAsync(() => true, CancellationToken.None);
        Settle();
        Assert.False(flags.Value.CanPlayGame);
        // Another flag is flipped during the tutorial. If closing put back a copy saved at the
        // start, this change would be lost.
        var changed = flags.Value = flags.Value with { CanStopBlues = !flags.Value.CanStopBlues };

        Answer("チュートリアル");

        Run(tutorial);
        Assert.Equal(changed with { CanPlayGame = true }, flags.Value);
        Assert.All(TakeErrors(), error => Assert.Contains("Tutorial/AttackHome", error));
    }
}
