/*
 * Holds the player's outcome for one grade: a count and the tickets, or a message and picture when
 * nothing won. Setup stores the grade and whether there were winners, and GetAnimationState turns
 * the two into a clip name, so Setup must come first. The announcement panel plays that clip,
 * which makes this view visible.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>The player's tickets that won a grade. A state of the announcement brings it into view.</summary>
public sealed class WinningLotteryResultView : Component
{
    private Label _countView = null!;
    private Image _emptyImage = null!;
    private WinningLotteryResultController _winningLotteryResultController = null!;
    private LotteryGradeDTO _gradeDTO = null!;
    private bool _hasWon;

    public void Setup(LotteryGradeDTO gradeDTO, IReadOnlyList<WinningLotteryDTO> winningLotteryDTOs)
    {
        (_gradeDTO, _hasWon) = (gradeDTO, winningLotteryDTOs.Count > 0);
        _countView.Text = _hasWon ? $"{winningLotteryDTOs.Count}枚当選しました" : "当選しませんでした";
        _countView.Color = _hasWon ? Theme.Amber : Theme.Muted;
        _emptyImage.Enabled = !_hasWon;
        _winningLotteryResultController.SetUp(winningLotteryDTOs);
        // Hidden again for each grade, so the outcome stays unseen until its clip runs.
        SetActive(false);
    }

    /// <summary>
    /// The order of the arms matters: an undefined grade throws even without winners, and a loss is
    /// settled before the grade counts. With winners, Third gives ShowResultGrade3 and Fifth gives
    /// ShowResultGrade4_06. The names must match clips of the panel's animator.
    /// </summary>
    public string GetAnimationState() => _gradeDTO.WinningGrade switch
    {
        var grade when !Enum.IsDefined(grade) => throw new LotteryInvalidValueException($"There is no grade {grade}."),
        _ when !_hasWon => "ShowResultFailed",
        <= LotteryWinningGrade.Third and var grade => $"ShowResultGrade{(int)grade}",
        _ => "ShowResultGrade4_06",
    };

    protected override Node Layout() => Card(
            _countView = Outlined(size: Theme.TextTitle),
            _winningLotteryResultController = Node.Create<WinningLotteryResultController>().Wide(504),
            _emptyImage = Picture(LotteryLook.Parts + "Missed", 240, 160).At(Anchor.Bottom, 0, 16))
        .Sized(592, 264);
}
