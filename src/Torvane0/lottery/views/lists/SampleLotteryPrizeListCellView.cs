/*
 * Fills a row of the prize list with a grade's winning condition, its explanation and its prize
 * thumbnails. SetData does this through ShowGrade of the base class for the heading and sets the
 * rest itself. The number stays secret until the row's data says that the presentation term has
 * come.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>One grade of the prize list.</summary>
public sealed class SampleLotteryPrizeListCellView : GradeCellView<SampleLotteryPrizeRewardDTO>
{
    private WinningLotteryConditionsView _winningLotteryConditionsView = null!;
    private Label _winningText = null!;
    private Node _thumbObjects = null!;

    public override void SetData(SampleLotteryPrizeRewardDTO? data)
    {
        base.SetData(data);
        // Null data, or data without a prize, keeps the old contents.
        if (data is not { LotteryPrizeDTO: { LotteryGrade: var grade, LotteryEvent: var lotteryEvent } })
            return;
        ShowGrade(grade, grade.GradeName);
        var condition = grade.WinningCondition;
        // Set both ways, so a row that was hidden for a grade without numbers comes back for one
        // that has them.
        _winningLotteryConditionsView.SetActive(condition.WinningNumberSet.WinningNumbers.Count > 0);
        // The first pair stands for the whole condition: with three winning numbers, the other two
        // are not drawn here.
        if (condition.WinningNumberSet.WinningNumbers is [var (set, number), ..])
        {
            var isSecret = !data.IsPresentationLotteryTerm;
            _winningLotteryConditionsView.ShowImmediate(set, number, lotteryEvent, condition, false, Lifetime, isSecret).Forget();
        }

        _winningText.Text = condition.DisplayExplain;
        SampleRewardItemThumbView.Fill(_thumbObjects, data.PrizeList);
    }

    protected override Node Layout() => GradeCard(
        _winningLotteryConditionsView = Node.Create(new WinningLotteryConditionsView(164)).At(Anchor.TopLeft, 16, -60),
        _winningText = Paragraph().Aligned(Anchor.Left).Sized(296, 68).At(Anchor.TopLeft, 194, -60),
        _thumbObjects = Row().Gap(8).At(Anchor.TopLeft, 16, -134));
}
