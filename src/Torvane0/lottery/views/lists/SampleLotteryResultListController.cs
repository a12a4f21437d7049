/*
 * Sizes each row of the result list by the number of its items.
 */
using Fenmoor.Shared.UI;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>Won grades, each as tall as its lines of items need.</summary>
public sealed class SampleLotteryResultListController
    : ScrollableListView.Controller<SampleLotteryResultListDTO, SampleLotteryResultListCellView>
{
    internal const int _maxColumnCount = 7;

    private readonly float _rowHeight = 77;

    protected override float CellViewSize => 64;

    /// <summary>
    /// Eight items need two lines of seven, so the row is 64 + 2 * 77 = 218 high. Without the cast
    /// to float, 8 / 7 would give one line.
    /// </summary>
    public override float GetCellViewSize(RecyclingList list, int dataIndex) =>
        CellViewSize + _rowHeight * MathF.Ceiling(_data[dataIndex].RewardThumbList.Count / (float)_maxColumnCount);
}
