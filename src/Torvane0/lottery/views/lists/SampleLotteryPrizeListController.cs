/*
 * Gives all rows the same height of 240, which has to fit the thumbnails placed 134 down.
 */
using Fenmoor.Shared.UI;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>Lists the grades with their prizes.</summary>
public sealed class SampleLotteryPrizeListController
    : ScrollableListView.Controller<SampleLotteryPrizeRewardDTO, SampleLotteryPrizeListCellView>
{
    protected override float CellViewSize => 240;
}
