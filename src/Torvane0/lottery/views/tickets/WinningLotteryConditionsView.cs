/*
 * Shows a winning set and number on a ticket face, or a plain ticket without any condition. Show
 * and ShowImmediate both go through ApplyLottery, which fills the set and the digits in two
 * separate decisions, each driven by the condition. SetView bypasses that and writes both parts
 * directly. Layout creates the face and the sparkle, so it has to run before any of the three.
 */
using Fenmoor.Shared.Extension;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>A winning set and number, with a dash for every digit that its condition ignores; or a plain ticket.</summary>
public class WinningLotteryConditionsView(float width) : Component
{
    private TicketFace _face = null!;
    private Node _presentationEffects = null!;
    /// <summary>
    /// Serves only as the mark that a condition was applied. Nothing in the class clears it, and
    /// SetView does not set it.
    /// </summary>
    private LotteryEventDTO? _lotteryEventDto;

    /// <summary>
    /// The row's Next takes the first view where this is false, so it hands out the same view again
    /// until Show or ShowImmediate is called on it.
    /// </summary>
    public bool IsShow => _lotteryEventDto is not null;

    public Task Show(
        int set, int number, LotteryEventDTO eventDto, WinningConditionDTO condition, bool onPresentation,
        CancellationToken cancellationToken, bool isSecret = false)
    {
        ApplyLottery(set, number, eventDto, condition, isSecret);
        _presentationEffects.SetActive(onPresentation);
        return _face.Animation.PlayAsTask(LotteryLook.Show, cancellationToken);
    }

    /// <summary>
    /// The animation is touched only when onPresentation is true; otherwise the texts are set and
    /// the returned task is already complete.
    /// </summary>
    public Task ShowImmediate(
        int set, int number, LotteryEventDTO eventDto, WinningConditionDTO condition, bool onPresentation,
        CancellationToken cancellationToken, bool isSecret = false)
    {
        ApplyLottery(set, number, eventDto, condition, isSecret);
        _presentationEffects.SetActive(onPresentation);
        return onPresentation ? _face.Animation.PlayEndFrame(LotteryLook.Show, cancellationToken) : Task.CompletedTask;
    }

    public void SetView(int set, int number, LotteryEventDTO eventDto)
    {
        ApplySet(set, eventDto);
        _face.ApplyNumber(number);
    }

    protected virtual void ReportUnknownSet(int set, LotteryEventDTO eventDto) => LogHelper.LogWarning(
        $" {set} がLotteryOptionSets({string.Join(',', eventDto.LotteryOptionSet.LotteryOptionSets.Keys)})に存在しません。"
        + $"PublisherEventId: {eventDto.LotteryEventId} ");

    protected override Node Layout() => Box(
        width, width * 0.42f,
        _face = Node.Create(new TicketFace(width)),
        _presentationEffects = Picture("UI/Kit/Sparkle", 28, 28).Tinted(Theme.Amber).At(Anchor.Center, width * 0.46f, width * 0.18f)
            .With(new Animator(Motion.Twinkle(1.2f))).Hidden());

    private static string DigitText(int number, int place, bool isSecret) =>
        isSecret ? Define.SecretNumberText : $"{TicketFace.DigitsOf(number)[place]}";

    private void ApplyLottery(int set, int number, LotteryEventDTO eventDto, WinningConditionDTO condition, bool isSecret)
    {
        // Assigned before the type check, so a view given SetPartialMatch counts as shown although
        // its face is left unchanged.
        _lotteryEventDto = eventDto;
        var kind = condition.WinningConditionLogicType;
        if (kind == LotteryWinningConditionLogicType.SetPartialMatch)
        {
            LogHelper.LogError($"SetPartialMatchは未実装です。PublisherEventId: {eventDto.LotteryEventId} ");
            return;
        }

        // An ignored set is tested before secrecy, so a secret ticket still shows that its set
        // does not matter.
        if (!condition.CountsSet())
            _face.ApplyAnySet();
        else if (isSecret)
            _face.ApplySecretSet();
        else
            ApplySet(set, eventDto);

        // SetFullMatch looks at no digit, so all of them become the any-number mark. Types other
        // than these two show the number in full.
        if (kind == LotteryWinningConditionLogicType.NumberPartialMatch)
            ApplyNumberPartialMatch(number, condition, isSecret);
        else if (kind == LotteryWinningConditionLogicType.SetFullMatch)
            _face.ApplyAllAnyNumber();
        else
            _face.ApplyDigits(place => DigitText(number, place, isSecret));
    }

    /// <summary>
    /// Secrecy hides only the digits that count. If a condition counts places 4 and 5 alone, a
    /// secret ticket has SecretNumberText there and AnyNumberText in the other places. Without
    /// PartialMatchLogic the digits stay as they were.
    /// </summary>
    private void ApplyNumberPartialMatch(int number, WinningConditionDTO condition, bool isSecret)
    {
        var (kind, id) = (condition.WinningConditionLogicType, condition.WinningConditionId);
        if (condition.PartialMatchLogic is null)
            LogHelper.LogError($"NumberPartialMatchの条件が指定されていません。logicType:{kind} conditionId: {id}");
        else
            _face.ApplyDigits(place => condition.CountsDigit(place) ? DigitText(number, place, isSecret) : Define.AnyNumberText);
    }

    private void ApplySet(int set, LotteryEventDTO eventDto)
    {
        if (!_face.ApplySet(set, eventDto))
            ReportUnknownSet(set, eventDto);
    }
}
