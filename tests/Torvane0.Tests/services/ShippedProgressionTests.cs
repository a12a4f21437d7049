/*
 * Loads the shipped tables in the constructor and drives the gacha, battle pass and pet services
 * with them, so a test can fail through a data row as well as through code. Player and clock come
 * fresh from GameTest for each test. Draws leave their prizes in the static
 * GachaService.GachaResults, which Rarities turns into star counts, while HasThreeStars judges a
 * row of a prize pool without drawing it.
 */
namespace Torvane0.Tests;

/// <summary>The shipped missions, pass and machines, played through the rules.</summary>
public sealed class ShippedProgressionTests : GameTest
{
    public ShippedProgressionTests() => UseShippedMasters();

    [Fact]
    public void EveryMachineGivesItsTenSkinsAndTheTopBallLevelThreeStars()
    {
        var machines = GachaService.GetCurrentGachaTerms();
        Assert.Single(machines, term => GachaService.CanDrawFreeCoin(term, 2));
        foreach (var term in machines.Where(term => term.RuleType() != GachaRuleType.Medal && term.GachaPriceIdTable().coin_10 > 0))
        {
            // The balance is set again for each machine, so no draw depends on what the one before
            // it left.
            Player.Coin = 3000;
            Assert.Equal(GachaResultType.Ok, Run(GachaService.ExecuteGachaAsync(term.GachaPriceIdTable().coin_10, term.id)));
            // Exactly ten results must have stars, so leftovers of an earlier machine would fail
            // this too.
            Assert.Equal(10, Rarities().Count(stars => stars > 0));
            // Only the first result has a floor of two stars; the other nine just need more than
            // none.
            Assert.InRange(Rarities().First(), 2, 4);
        }

        BlueBallService.GrantBall(999);
        // Checking the whole pool covers whatever a draw could pick, where the single draw after
        // it shows one outcome.
        Assert.All(GachaService.GetPrizeRows(BlueBallService.GetGachaGroupIds(), isGuarantee: false), HasThreeStars);
        Assert.Equal(GachaResultType.Ok, GachaService.DrawBlueBallGacha());
        Assert.Single(Rarities());
    }

    [Fact]
    public void ThePiecesAndTheMonthlyPresentKeepTheirPromiseOfThreeStars()
    {
        Player.Piece = 100;

        var machines = GachaService.GetCurrentGachaTerms().FindAll(term => term.IsPurchaseOnly());

        Assert.Equal(2, machines.Count);
        foreach (var term in machines)
        {
            var groups = GachaService.GetGachaGroupIds(MasterDatas.List<GachaPriceEntity>().Get(term.GachaPriceIdTable().limited_10), term);
            // Assert.All passes on an empty list, so a pool without rows has to be ruled out
            // first.
            Assert.NotEmpty(GachaService.GetPrizeRows(groups, isGuarantee: true));
            Assert.All(GachaService.GetPrizeRows(groups, isGuarantee: true), HasThreeStars);
        }
    }

    [Fact]
    public void ThePassCanBePlayedToItsEndAndIsNewNextMonth()
    {
        // Meets each level through its task, by adding the level's goal to that task's progress.
        foreach (var level in BattlePassService.GetCurrentDetailList())
            PlayerDatas.AddChallengeProgress(level.Task, level.Goal);
        // Reload keeps only what was saved, so without this the progress above would be lost.
        RewardService.SaveData();
        Reload();
        Assert.True(BattlePassService.IsPassDataCompleted());
        Assert.NotEmpty(SeasonRewards());

        // Twenty days after 12 June is 2 July, so the next month's pass and season apply.
        Now = StartTime.AddDays(20);
        Assert.Equal(0, BattlePassService.GetCurrentPassIndex(BattlePassService.GetCurrentPassDataDetail()));
        Assert.Empty(SeasonRewards());

        static List<ChallengeDetailEntity> SeasonRewards() => ChallengeService.GetAllCanReceives(
            ChallengeService.GetDetails(ChallengeService.GetCurrentSeasons().Single(ChallengeService.IsSeason)));
    }

    [Fact]
    public void AnEggThatIsPaidWithoutAPopupHatchesByItsOdds()
    {
        var egg = MasterDatas.List<JumpRewardEntity>().First(reward => reward.reward_type_int == (int)RewardType.RainbowEgg);

        for (var i = 0; i < 20; i++)
            PlayerDatas.ApplyReward(egg.reward_type_int, egg.reward_params.IntArray());

        // Both pets must have hatched and no third one, which is why the egg is paid twenty times.
        Assert.Equal([7, 8], PetService.GetUnlockedList().Select(pet => pet.id).Order());
    }

    private static void HasThreeStars(GachaDetailEntity prize) => Assert.InRange(SkinService.GetSkin(prize.item_value).Rarity, 3, 4);

    /// <summary>
    /// The query is lazy and reads GachaResults when it is enumerated, so call it after the draw it
    /// should describe.
    /// </summary>
    private static IEnumerable<int> Rarities() => GachaService.GachaResults.Select(prize => SkinService.GetSkin(prize.ItemParam).Rarity);
}
