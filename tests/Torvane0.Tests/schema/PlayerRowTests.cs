/*
 * Checks the identity and the derived answers of player rows: unique keys, lookups by key,
 * compensation scope and the medal band sent to analytics.
 */
namespace Torvane0.Tests;

public sealed class PlayerRowTests : GameTest
{
    [Fact]
    public void KeysFollowTheirOwnOrderRatherThanTheColumns()
    {
        // The key starts with the tower, although the constructor takes the term first.
        Assert.Equal("2-31-7", new PlayerTowerDetailEntity(termId: 31, towerId: 2, floor: 7).UniqueId);
        Assert.Equal("12", new PlayerBattlePassDataDetailEntity { DataTableId = 12, DetailId = 3 }.UniqueId);
        Assert.NotEqual(new PlayerGachaHistoryEntity().UniqueId, new PlayerGachaHistoryEntity().UniqueId);

        // The list holds only step 2, so asking for step 3 must yield a row carrying the requested
        // ids.
        var step = new List<PlayerWolfPassDetailEntity> { new() { DataTableId = 12, DetailId = 2 } }.Get(12, 3);
        Assert.Equal((12, 3), (step.DataTableId, step.DetailId));
    }

    [Theory]
    [InlineData("12,1,100", 100, true)]
    [InlineData("12,1,100", 101, false)]
    [InlineData("12,1", 1, false)]
    [InlineData("13,0,100", 1, false)]
    public void ARankCompensationReachesOnlyItsBandOfItsEvent(string parameters, int rank, bool isMe)
    {
        PlayerDatas.AddIfEnable(new PlayerEventEntity(12) { Rank = rank });

        Assert.Equal(isMe, new CompensationScopeEntity { parameters = parameters }.IsMe());
    }

    /// <summary>
    /// A band includes its upper end: 1000 closes 901_1000 and 1001 opens the next. Totals below 1
    /// share the first band.
    /// </summary>
    [Theory]
    [InlineData(-7, "1_100")]
    [InlineData(1000, "901_1000")]
    [InlineData(1001, "1001_2000")]
    [InlineData(10001, "10001_15000")]
    public void MedalTotalsAreReportedInWideningBands(int medals, string band) =>
        Assert.Equal($"Gather:TotalToken:4:{band}", PlayerGatherEntityExtension.GetAnaLogTokenEvent(medals, 4));
}
