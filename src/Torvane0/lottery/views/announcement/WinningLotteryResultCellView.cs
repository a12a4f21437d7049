/*
 * Lays out one row of winning tickets with as many slots as the controller puts in a row.
 */
using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>A row of winning tickets.</summary>
public sealed class WinningLotteryResultCellView : ScrollableGridListView.CellView<WinningLotteryDTO, WinningLotteryResultRowCellView>
{
    protected override Node Layout() => Slots(WinningLotteryResultController.PerRow).Aligned(Anchor.Center);
}
