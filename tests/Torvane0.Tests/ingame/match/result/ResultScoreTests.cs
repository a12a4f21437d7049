/*
 * Checks the arithmetic behind a result without playing a match: score, bonus labels, team flags,
 * event medals and coins. The tests fill a CopiedBattleResultEntity by hand and, where the rule
 * depends on them, set the mode and the offline map in IngameService first.
 */
namespace Torvane0.Tests;

public class ResultScoreTests : GameTest
{
    /// <summary>
    /// The finds add 550 in each row. A streak fits a factor of 1.2: 650 becomes 780, and 2918
    /// would become 3501.6 but is held at 3500. A streak of 1 adds nothing and has no label.
    /// </summary>
    [Theory]
    [InlineData(100, 1, 650)]
    [InlineData(100, 3, 780)]
    [InlineData(2368, 2, 3500)]
    public void ASurvivalScoreAddsFindsAndTheStreakUpToTheLimit(int placeScore, int streak, double expected)
    {
        var result = new CopiedBattleResultEntity
        {
            Score = placeScore,
            BlueEncount = 2,
            RareEncount = 1,
            TreasureCount = 60,
            ContinuousWinCount = streak,
        };

        Assert.Equal(expected, result.CalcScore());
        Assert.Equal(streak > 1 ? 2 : 1, result.BonusList().Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AGrandPrixHasNoBonusButTheBestTimeOfWhoeverFinishes(bool isWin)
    {
        IngameService.SetGameMode(VorgelGameMode.RaceGP);
        RaceService.RaceFinishTime = RaceService.RaceStartTime.AddMinutes(1);
        // The finds and the streak would earn labels in survival; here they must not, even for the
        // winner.
        var result = new CopiedBattleResultEntity { IsWin = isWin, RareEncount = 1, ContinuousWinCount = 2 };
        Assert.Equal(isWin ? ["ベストタイム"] : [], result.BonusList());
    }

    [Theory]
    [InlineData(OfflineMapType.None, 10)]
    [InlineData(OfflineMapType.TowerNormal, 0)]
    public void OnlyAMatchAgainstOthersBringsFlagsToTheTeam(OfflineMapType map, int flags)
    {
        AddMaster(new EventEntity(7) { IsTeamBattle = true });
        EventGameService.EventIdInOneGame = 7;
        EventGameService.PlayerEventEntityInOneGame.TeamId = 1;
        // The event and team are the same in both rows, so the offline map alone turns the 10
        // flags into 0.
        IngameService.CurOfflineMapType = map;
        Assert.Equal(flags > 0, TreasureService.GetBlueFlagParam(1) > 0);
        var result = new CopiedBattleResultEntity(new BattleResultEntity { TeamScoreBonus = 10 }, isGati: false);
        Assert.Equal(flags, IngameCharaService.InjectBattleResults(result).TotalBlueFlagCount);
    }

    /// <summary>
    /// In Vs100 place 10 is the last to earn 3 medals, and place 11 drops to 1. The result's id
    /// serves as the place.
    /// </summary>
    [Theory]
    [InlineData(VorgelGameMode.Vs100, 1, 5)]
    [InlineData(VorgelGameMode.Vs100, 10, 3)]
    [InlineData(VorgelGameMode.Vs100, 11, 1)]
    [InlineData(VorgelGameMode.Wolf, 1, 1)]
    [InlineData(VorgelGameMode.Race, 1, 0)]
    public void EventMedalsFollowTheModeAndThePlace(VorgelGameMode mode, int place, int medals) =>
        Assert.Equal(medals, mode.CalcResultGatherBonus(new CopiedBattleResultEntity { id = place }));

    [Theory]
    [InlineData(VorgelGameMode.Vs100, OfflineMapType.None, 300)]
    [InlineData(VorgelGameMode.Weekday, OfflineMapType.Weekday, 70)]
    [InlineData(VorgelGameMode.Race, OfflineMapType.None, 45)]
    [InlineData(VorgelGameMode.DravikFive, OfflineMapType.None, 0)]
    [InlineData(VorgelGameMode.Wolf, OfflineMapType.None, 0)]
    public void EachModePaysCoinsByItsOwnRule(VorgelGameMode mode, OfflineMapType map, int coins)
    {
        SetParam("race_money_3", 45);
        IngameService.SetGameMode(mode);
        IngameService.CurOfflineMapType = map;
        // Vs100 keeps the 300 coins, Weekday pays 10 for each of the 7 treasures, and Race takes
        // the parameter that ends in the place, here 3. The other two pay nothing.
        var result = new CopiedBattleResultEntity { Coin = 300, TreasureCount = 7 };

        result.ApplyCoin(racePlace: 3);

        Assert.Equal(coins, result.Coin);
    }
}
