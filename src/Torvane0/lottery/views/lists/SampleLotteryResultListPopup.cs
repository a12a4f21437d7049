/*
 * Lists the grades that the player won in an event, or a message when there are none.
 * CreateLotteryResultList turns the grade results into rows, and Setup hands them to the
 * controller, picks list or message, and opens the popup.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>A grade that the player won, with all that its tickets brought in.</summary>
public sealed record SampleLotteryResultListDTO(
    LotteryGradeDTO LotteryGrade, int WinningLotteryCount, IReadOnlyList<PrizeItemDTO> RewardThumbList);

/// <summary>What the player has won in the event.</summary>
[Template(SampleConst.Prefabs + nameof(SampleLotteryResultListPopup))]
public sealed class SampleLotteryResultListPopup : SamplePopupBase
{
    private SampleLotteryResultListController _controller = null!;
    private Node _failedObject = null!;

    /// <summary>
    /// Grades without winners are dropped. For the others, the items of all winning tickets are
    /// joined and merged once more, so an item shared by two tickets is handled across them and not
    /// per ticket.
    /// </summary>
    public static List<SampleLotteryResultListDTO> CreateLotteryResultList(IEnumerable<GradeResult> list) =>
    [
        .. list.Where(result => result.Winners.Count > 0).Select(result => new SampleLotteryResultListDTO(
            result.Grade, result.Winners.Count, result.Winners.SelectMany(winner => winner.LotteryPrize.MergedItems()).Merged())),
    ];

    public void Setup(IEnumerable<GradeResult> winningLotteryDTOs)
    {
        // Built once as a list, so the source is not enumerated again for the counts below.
        var rows = CreateLotteryResultList(winningLotteryDTOs);
        _controller.SetupController(rows);
        _controller.SetActive(rows.Count > 0);
        _failedObject.SetActive(rows.Count == 0);
        Show();
    }

    protected override Node Layout() => ListDialog("当選結果", Column(
        _controller = Node.Create<SampleLotteryResultListController>().UpTo(760),
        _failedObject = Column(Picture(LotteryLook.Parts + "Missed", 300, 200), Paragraph("当選したくじはありませんでした。\n次回をお楽しみに！"))));
}
