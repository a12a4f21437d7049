namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>Won grades, each as tall as its lines of items need.</summary>
public sealed class SampleLotteryResultListController
    : ScrollableListView.Controller<SampleLotteryResultListDTO, SampleLotteryResultListCellView>
{
    internal const int _maxColumnCount = 7;

    private readonly float _rowHeight = 77;

    protected override float CellViewSize => 64;

    public override float GetCellViewSize(RecyclingList list, int dataIndex) =>
        CellViewSize + _rowHeight * MathF.Ceiling(_data[dataIndex].RewardThumbList.Count / (float)_maxColumnCount);
}

public sealed class SampleLotteryResultListCellView : GradeCellView<SampleLotteryResultListDTO>
{
    private Node _thumbObjects = null!;

    public override void SetData(SampleLotteryResultListDTO? data)
    {
        base.SetData(data);
        if (data is null)
            return;
        ShowGrade(data.LotteryGrade, $"{data.LotteryGrade.GradeName}x{data.WinningLotteryCount}口");
        SampleRewardItemThumbView.Fill(_thumbObjects, data.RewardThumbList);
    }

    protected override Node Layout() => GradeCard(
        _thumbObjects = GridOf(SampleLotteryResultListController._maxColumnCount, new Vector2(68, 68))
            .Gap(1).Aligned(Anchor.TopLeft).At(Anchor.TopLeft, 11, -58));
}
