/*
 * Checks floors, tickets, treasure rewards and map choice on one tower of six floors. The tower
 * row gets id 1 from AddMaster, and the term and floor rows point to that id. Tests of time set
 * the virtual clock forward between calls. The map test goes through IngameService, which works
 * from the static selection in TowerService.
 */
namespace Torvane0.Tests;

public sealed class TowerServiceTests : GameTest
{
    private readonly TowerEntity _tower;

    public TowerServiceTests()
    {
        _tower = AddMaster(new TowerEntity());
        AddMaster(new TowerTermEntity { id = 31, TowerIds = [1] });
        AddMaster([.. Enumerable.Range(1, 6).Select(floor => new TowerDetailEntity { TowerId = 1, Floor = floor, MapIds = [10, 11] })]);
    }

    [Fact]
    public void FloorsOpenOneAtATimeAndOtherTermsMakeThemSkippable()
    {
        Player.MaxCleardTowerFloor = 6;
        TowerService.ConvertCanSkipsFromOldData();
        // The old maximum of 6 has become a clear under term 0, while this one counts for term 31.
        // Floor 5 is therefore the next open one and 6 is locked, yet floors up to 6 can be
        // skipped.
        TowerService.ClearToFloor(_tower, 4);
        SaveAndReload();

        Assert.Equal([TowerCellStateType.Cleard, TowerCellStateType.Open, TowerCellStateType.Locked],
            Enumerable.Range(4, 3).Select(floor => TowerService.GetFloorState(31, _tower, floor)));
        Assert.Equal(6, TowerService.GetSkipableFloor(31, _tower));
        Assert.Equal(6, TowerService.GetCleardTowerFloor(0, _tower));
    }

    [Fact]
    public void AnExpressPassSparesTicketsForHalfAnHour()
    {
        PlayerDatas.ApplyExpressTowerTicket();
        TowerService.AddTowerTicket(2);
        Now += TimeSpan.FromSeconds(1730);
        TowerService.AddTowerTicket(-1);
        // After 1730 of 1800 seconds the ticket is spared, and the remaining 70 seconds are shown
        // rounded up to 2 minutes.
        Assert.Equal((2, "2"), (TowerService.GetCurTowerTicket(), TowerService.RemainMinutesExpressString()));

        Now += TimeSpan.FromSeconds(70);
        TowerService.AddTowerTicket(-1);
        // At exactly 1800 seconds the pass is over: a ticket is taken and the remaining time reads
        // -1.
        Assert.Equal((1, -1), (TowerService.GetCurTowerTicket(), TowerService.RemainSecondsExpress()));

        TowerService.PayTowerTicket(3);
        // Paying 3 with 1 left stops at 0 and does not go negative.
        Assert.Equal(0, TowerService.GetCurTowerTicket());
    }

    [Fact]
    public void WhatTheTreasureTowerHasPaidIsOpenAgainAtThreeAndNotAtMidnight()
    {
        // Noon plus four hours is 16:00, just after the 15:00 reset. At 08:00 the next day the
        // rewards are still taken, and at 16:00 the next reset has passed.
        var taken = (long)MWUtil.Time.GetNow() + 4 * 3600;
        var mine = new PlayerTreasureTowerEntity { ReceivedAt0 = taken, ReceivedAt1 = taken, ReceivedAt2 = taken };
        Now += TimeSpan.FromHours(20);
        Assert.False(mine.HasUnreceivedRewards());

        Now += TimeSpan.FromHours(8);
        Assert.True(mine.HasUnreceivedRewards());
    }

    [Fact]
    public void AKeptMapIsUsedOnceAndHiddenStagesDrawTheirOwn()
    {
        AddMaster(
            new MapEntity { MapId = 10, LastVersionAndroid = "99.0.0" },
            new MapEntity { MapId = 11, TowerBossType = 2, LastVersionAndroid = "99.0.0" });
        (TowerService.SelectedTower, TowerService.CurrentFloor, TowerService.CachedMapId) = (_tower, 1, 55);
        IngameService.CurOfflineMapType = OfflineMapType.TowerNormal;
        // The tuple is evaluated from left to right: the first call uses up the kept map 55, and
        // the second picks 10 because 11 is a boss map.
        Assert.Equal((55, 10), (IngameService.GenerateMapId(), IngameService.GenerateMapId()));

        IngameService.CurOfflineMapType = OfflineMapType.TowerEx;
        Assert.Equal(11, IngameService.GenerateMapId());
    }
}
