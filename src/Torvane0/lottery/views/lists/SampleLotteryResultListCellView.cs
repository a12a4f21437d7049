/*
 * Shows a won grade with its ticket count in the title and its items in a grid below.
 */
namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>A grade that the player won, with how many tickets and for what.</summary>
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

    /// <summary>
    /// The column count comes from the controller, which computes the row height from it, so the
    /// grid and the height stay in step.
    /// </summary>
    protected override Node Layout() => GradeCard(
        _thumbObjects = GridOf(SampleLotteryResultListController._maxColumnCount, new Vector2(68, 68))
            .Gap(1).Aligned(Anchor.TopLeft).At(Anchor.TopLeft, 11, -58));
}
