/*
 * Shows one ticket in a grid slot.
 */
using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>One winning ticket in its row.</summary>
public sealed class WinningLotteryResultRowCellView : ScrollableGridListView.RowCellView<WinningLotteryDTO>
{
    private LotteryView _lotteryView = null!;

    public override void SetData(WinningLotteryDTO? data)
    {
        base.SetData(data);
        // Null data leaves the ticket view untouched. Show is not awaited, so SetData returns
        // while the ticket may still be loading.
        if (data is not null)
            _lotteryView.Show(data.Lottery).Forget();
    }

    protected override Node Layout() => _lotteryView = Node.Create<LotteryView>();
}
