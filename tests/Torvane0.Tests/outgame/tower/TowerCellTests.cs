/*
 * Holds a tower reward's question open while the month changes, then accepts it. The receipt must
 * land in the term in which the reward was tapped, not in the one current at the answer.
 */
namespace Torvane0.Tests;

public sealed class TowerCellTests : RewardFlowTest
{
    [Fact]
    public void AReceiptAnsweredAfterTheMonthLeavesTheNewMonthsFloorAlone()
    {
        var floor = AddMaster(new TowerDetailEntity { TowerId = 99, Floor = 1, RewardType = RewardType.Virus, RewardValue = 1 });
        var tower = TowerService.SelectedTower = AddMaster(new TowerEntity { id = 99 });
        var month = TowerService.GetCurrentTerm().id;
        TowerService.ClearToFloor(tower, 1);
        // An infected player is asked before another virus is applied, which keeps the receipt
        // pending across the month change.
        Player.IsInfection = true;
        var cell = Node.Create<TowerCell>();
        Canvas.Create("Canvas", children: cell);
        cell.TowerDetail = floor;

        Tap(cell.GetComponentInChildren<RewardThumbnail>()!.Node);
        Settle();
        Now = Now.AddMonths(1);
        GameLoop.Step(2 * Time.StepsPerSecond);
        Tap("受け取る");
        Settle();

        Assert.Equal((true, false), (IsReceived(month), IsReceived(month + 1)));

        bool IsReceived(int term) => TowerService.GetPlayerTowerDetail(term, tower.id, 1).IsReceived;
    }
}
