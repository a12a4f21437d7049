/*
 * Puts a ticket's number and set on a TicketFace, then plays the face's Show state or jumps to its
 * end. An unknown set is only logged, so the number still appears.
 */
using Fenmoor.Shared.Extension;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>One ticket.</summary>
public sealed class LotteryView : Component
{
    private TicketFace _face = null!;

    public bool HasLottery { get; private set; }

    public void ApplyLottery(LotteryDTO lottery)
    {
        HasLottery = true;
        _face.ApplyNumber(lottery.LotteryNumber);
        if (!_face.ApplySet(lottery.LotterySet, lottery.PublisherEvent))
            ReportUnknownSet(lottery.LotterySet, lottery.PublisherEvent);
    }

    public Task Show(LotteryDTO lottery)
    {
        ApplyLottery(lottery);
        // The task covers the animation alone; the set's mark loads on its own and may come later.
        return _face.Animation.PlayAsTask(LotteryLook.Show);
    }

    public Task ShowImmediate(LotteryDTO lottery)
    {
        ApplyLottery(lottery);
        return _face.Animation.PlayEndFrame(LotteryLook.Show);
    }

    /// <summary>
    /// Shared with SampleWinningLotteryConditionsView, so both report an unknown set alike.
    /// </summary>
    internal static void ReportUnknownSet(int set, LotteryEventDTO lotteryEvent) =>
        LogHelper.LogError($" {set} がLotteryOptionSetsに存在しません。PublisherEventId: {lotteryEvent.LotteryEventId} ");

    protected override Node Layout() => Box(164, 68, _face = Node.Create(new TicketFace(164)));
}
