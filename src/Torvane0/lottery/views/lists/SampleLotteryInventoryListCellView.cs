namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>A row of the player's tickets.</summary>
public sealed class SampleLotteryInventoryListCellView()
    : SampleAnimationCellView<SampleLotteryInventoryDTO, SampleLotteryInventoryListRowCellView>(
        SampleLotteryInventoryListController._rowCellMax);
