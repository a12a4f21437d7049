/*
 * Checks master rows that convert their cells while being built. Each test passes column and value
 * pairs to Load, which constructs the row through RowSchema, and then reads the converted members.
 * Going through the schema matters, because setting members directly would skip the parsing under
 * test.
 */
namespace Torvane0.Tests;

/// <summary>Rows whose members are more than a copy of their cells.</summary>
public sealed class MasterRowLoadTests : GameTest
{
    [Fact]
    public void MapReadsItsTagsAndLists()
    {
        // Tags are trimmed but case counts, so "wolf" does not make a wolf map. In the number list
        // an empty entry is dropped, while the unreadable "abc" stays as 0 and keeps its place.
        var map = Load<MapEntity>(("map_type", "RaceGP , Snow,wolf"), ("dark_size", "0.4,,abc,0.8,"), ("time", 75));

        Assert.True(map.IsRace() && map.IsSnow());
        Assert.False(map.IsWolf() || map.IsNormal());
        Assert.Equal([0.4f, 0, 0.8f], map.DarkSizeInfo);
        Assert.Equal(75, map.TimeLimit);
    }

    [Fact]
    public void MonsterParametersFallBackPastTheEndOfTheList()
    {
        // The list has seven entries. A parameter inside it returns its own value, even 0, and
        // only one past the end returns the caller's default of 9. The resource id cuts 7.9 down
        // to 7.
        var blue = Load<BlueEntity>(("tower_boss_param_android", "1.5,3,x,0,0,0,7.9"), ("is_dash", 2));

        Assert.Equal(3, blue.GetTowerBossParam(TowerBossParamType.NumOfBullet, 9));
        Assert.Equal(0, blue.GetTowerBossParam(TowerBossParamType.NumOfThunder, 9));
        Assert.Equal(9, blue.GetTowerBossParam(TowerBossParamType.RouteId, 9));
        Assert.Equal(7, blue.TowerBossResourceId);
        Assert.True(blue.IsDash);
    }

    [Fact]
    public void CellsAreCutJoinedOrReplacedOnLoad()
    {
        // Ten characters go in and the first eight remain.
        Assert.Equal("あいうえおかきく", Load<NpcEntity>(("name", "あいうえおかきくけこ")).Name);
        Assert.Equal([4, 0, 6], Load<PetSkillEntity>(("skill_id_1", 4), ("skill_id_2", 0), ("skill_id_3", 6)).SkillIds);
        Assert.Equal([30], Load<AttackBattlePassDetailEntity>(("pay_reward_value", 30)).PayRewardValues);
        Assert.Equal(CommonService.CurrentAppVersion, Load<ReleasedResourceEntity>(("android_channnel", "")).Channel);
        Assert.Equal("own", Load<SkinChangeEntity>(("id", 2), ("blue_appear", "own")).TextBlueAppear);
        Assert.StartsWith("{count}体目", Load<SkinChangeEntity>(("id", 1), ("blue_appear", "own")).TextBlueAppear);
    }

    [Fact]
    public void EnumNamesAreStrictOnlyWhereAWrongOneWouldPayOutWrongly()
    {
        Assert.Equal(TowerGameModeType.Cave, Load<TowerEntity>(("mode_type", "cave")).GameModeType);
        Assert.Equal(RewardType.Coin, Load<SpecialEventDetailEntity>(("present", "Coin")).RewardType);
        // A wrong case is refused here, although the tower mode above accepts "cave" for Cave.
        Assert.Throws<InvalidDataException>(() => Load<SpecialEventDetailEntity>(("present", "coin")));
        Assert.Throws<InvalidDataException>(() => Load<EventRewardEntity>(("rank_title", "SSS")));
    }

    private static T Load<T>(params (string Column, object Value)[] cells) where T : CommonMasterEntity
    {
        var row = new DataRow();
        foreach (var (column, value) in cells)
            row[column] = value;
        return (T)RowSchema.Of(typeof(T)).Construct(row);
    }
}
