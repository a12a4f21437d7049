/*
 * Feeds the winning tickets to a scrolling grid with rows 76 high.
 */
using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>Winning tickets, three to a row.</summary>
public sealed class WinningLotteryResultController
    : ScrollableGridListView.Controller<WinningLotteryDTO, WinningLotteryResultCellView, WinningLotteryResultRowCellView>
{
    /// <summary>
    /// The row view builds its slots from this same constant, so slots and tickets per row change
    /// together.
    /// </summary>
    public const int PerRow = 3;

    private readonly float _cellSize = 76;

    protected override int NumberOfCellsPerRow => PerRow;

    protected override float CellViewSize => _cellSize;

    public void SetUp(IReadOnlyCollection<WinningLotteryDTO> dtos) => SetupController(dtos);
}
