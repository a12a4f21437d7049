/*
 * Sweeps the shipped rows through the services that read them: match rewards and win streaks, Gati
 * parties, eggs and default words. Where it can, a test walks a whole range or table, so that one
 * missing row is enough to fail it. The constructor leaves a player who owns the default skins,
 * which the party test needs.
 */
namespace Torvane0.Tests;

/// <summary>The rules on the rows that players really get, where a gap fails silently.</summary>
public sealed class ShippedRulesTests : GameTest
{
    public ShippedRulesTests()
    {
        UseShippedMasters();
        // Has to follow the loading of the tables, because the skin rows say which skins are
        // default.
        Run(SkinService.RestoreDefaultSkins());
    }

    [Fact]
    public void EveryPlacePaysAndAFirstWinBringsALevelAndAStreakReward()
    {
        Assert.All(Enumerable.Range(1, 100).Select(IngameResultService.GetCopiedResult), it => Assert.True(it is { Exp: > 0, Coin: > 0 }));
        Assert.True(MasterDatas.GetLevelUpEntity(IngameResultService.GetCopiedResult(1).Exp).id > 1);

        // The streak is reset, tied to the Survival reward and only then counted, so a single win
        // is what earns the one permanent reward.
        IngameResultService.Init();
        IngameResultService.SetCurrentConsecutiveWinsRewardId(ConsecutiveWinGameMode.Survival);
        IngameResultService.IncreaseCurrentConsecutiveWinsCount();
        Assert.Single(IngameResultService.GetReceivableConsecutiveWinsRewards(ConsecutiveWinGameMode.Survival, isPermanent: true));
    }

    [Fact]
    public void EveryPartyHasAMonsterAtEveryLevelAndANewPlayerCanFieldOne()
    {
        Assert.True(GatiService.CurrentGatiBattlePartyDTO.Validate());
        Assert.All(GatiService.GatiBlueDtoList, entry => Assert.True(entry.ContainsPartyType(GatiBattlePartyType.Normal)));
        foreach (var blueId in MasterDatas.List<GatiBlueEntity>().Select(row => row.BlueId).Distinct())
        {
            Assert.NotEmpty(GatiService.GetGatiBattlePartyDtoListFromBlue(blueId));
            // Compares in table order, so each level must be there once and ascending; rows stored
            // as 1, 2, 4, 3 would fail.
            Assert.Equal([1, 2, 3, 4], MasterDatas.List<GatiBlueDetailEntity>().Where(row => row.BlueId == blueId).Select(row => row.Lv));
        }
    }

    [Theory]
    [InlineData(EggType.Normal, 1)]
    [InlineData(EggType.GoldRealMoney, 2)]
    [InlineData(EggType.Rainbow, 3)]
    public void AnEggAlwaysHatchesASkilledPetOfItsRarity(EggType egg, int leastRarity)
    {
        var pets = Enumerable.Range(0, 300).Select(_ => PetService.GetPetRandom(egg)!).Distinct().ToList();
        // The minimum must match exactly: it fails if a lesser pet hatches, and also if the least
        // rarity never turns up in 300 draws.
        Assert.Equal(leastRarity, pets.Min(pet => pet.Rarity));
        Assert.All(pets, pet => Assert.NotEqual(SkillType.none, PetService.GetSkill(0, pet.id, 1).SkillType));
    }

    [Theory]
    [InlineData(EmotionWordUseCaseType.For100)]
    [InlineData(EmotionWordUseCaseType.ForV)]
    [InlineData(EmotionWordUseCaseType.ForWolf)]
    public void TheDefaultWordsFillEveryButton(EmotionWordUseCaseType type)
    {
        EmotionWordService.RestoreIfEnable(type);
        Assert.Equal(EmotionWordService.WordNumberCanUse, EmotionWordService.GetSelecteds(type).Count);
    }
}
