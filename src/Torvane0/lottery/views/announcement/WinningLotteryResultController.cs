namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>Winning tickets, three to a row.</summary>
public sealed class WinningLotteryResultController
    : ScrollableGridListView.Controller<WinningLotteryDTO, WinningLotteryResultCellView, WinningLotteryResultRowCellView>
{
    public const int PerRow = 3;

    private readonly float _cellSize = 76;

    protected override int NumberOfCellsPerRow => PerRow;

    protected override float CellViewSize => _cellSize;

    public void SetUp(IReadOnlyCollection<WinningLotteryDTO> dtos) => SetupController(dtos);
}

public sealed class WinningLotteryResultCellView : ScrollableGridListView.CellView<WinningLotteryDTO, WinningLotteryResultRowCellView>
{
    protected override Node Layout() => Slots(WinningLotteryResultController.PerRow).Aligned(Anchor.Center);
}

public sealed class WinningLotteryResultRowCellView : ScrollableGridListView.RowCellView<WinningLotteryDTO>
{
    private LotteryView _lotteryView = null!;

    public override void SetData(WinningLotteryDTO? data)
    {
        base.SetData(data);
        if (data is not null)
            _lotteryView.Show(data.Lottery).Forget();
    }

    protected override Node Layout() => _lotteryView = Node.Create<LotteryView>();
}
