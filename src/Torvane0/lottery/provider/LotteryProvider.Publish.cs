/*
 * Issues tickets for an event and records them as held. Both public entries pack their arguments
 * into a Request for Publish, which prepares the event if needed and asks the publish service for
 * pairs of set and number. ApplyPublishedLottery turns those pairs into tickets and possessions,
 * saves both, and tells the host's handler last.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Service;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;
using Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Application;

using Lottery = Domain.Entity.Lottery;

partial class LotteryProvider
{
    public static Task<LotteryPublishResult> PublishLotteryInDistributionPeriod(
        int lotteryEventId, int campaignId, int publishRequestCount, DateTime publishAt, string? attachedInfo,
        CancellationToken cancellationToken) =>
        Publish(new(lotteryEventId, campaignId, publishRequestCount, publishAt, attachedInfo), inPeriodOnly: true, cancellationToken);

    /// <summary>
    /// Here publishAt plays no part in the decision to issue; it only becomes the time stamped on
    /// the held tickets.
    /// </summary>
    public static Task<LotteryPublishResult> PublishLotteryIgnorePeriod(
        int lotteryEventId, int campaignId, int publishRequestCount, DateTime publishAt, string? attachedInfo,
        CancellationToken cancellationToken) =>
        Publish(new(lotteryEventId, campaignId, publishRequestCount, publishAt, attachedInfo), inPeriodOnly: false, cancellationToken);

    private static async Task<LotteryPublishResult> Publish(Request request, bool inPeriodOnly, CancellationToken cancellationToken)
    {
        var lotteryEvent = LotteryEventRepository.GetLotteryEvent(request.EventId);
        var config = ConfigOf(request.EventId);

        // The only real wait comes before the tickets are counted, or issues that wait side by side would all pass the limit.
        if (!LotteryPublishService.IsSetUp(lotteryEvent))
            await LotteryPublishService.SetupPublish(lotteryEvent, LotteryRepository.GetLotteryAll(request.EventId), cancellationToken);

        // Read after the set-up wait, so that tickets issued meanwhile by another call are in the
        // list that the service gets.
        var held = LotteryRepository.GetLotteryAll(request.EventId);
        var publishResult = await (inPeriodOnly
            ? LotteryPublishService.PublishLotteryInDistributionPeriod(
                lotteryEvent, request.Count, request.At, held, config, cancellationToken)
            : LotteryPublishService.PublishLotteryIgnorePeriod(lotteryEvent, request.Count, held, config, cancellationToken));
        return ApplyPublishedLottery(request, publishResult, lotteryEvent);
    }

    private static LotteryPublishResult ApplyPublishedLottery(
        Request request, IReadOnlyList<(LotterySet Set, LotteryNumber Number)> publishResult, LotteryEvent lotteryEvent)
    {
        // Without pairs it returns before an id is taken, so nothing is saved and the handler is
        // not called.
        if (publishResult.Count == 0)
            return LotteryPublishResult.Failure(request.Count);

        var campaign = CampaignRepository.GetCampaign(request.CampaignId);
        // One starting id serves the whole batch, with the index added: from 40, three pairs
        // become tickets 40, 41 and 42. Nothing in this method awaits between taking the ids and
        // saving them.
        var ticketId = LotteryRepository.GetNextLotteryId();
        var heldId = PossessionLotteryRepository.GetNextPossessionLotteryId();
        // The list fixes the ticket objects, so the possessions below refer to the same ones that
        // are saved; a lazy query would build new ones at each reading.
        var tickets = publishResult.Select((pair, i) => new Lottery(ticketId + i, lotteryEvent, pair.Set, pair.Number)).ToList();
        var held = tickets
            .Select((ticket, i) => new PossessionLottery(heldId + i, ticket, campaign, request.At, request.AttachedInfo ?? ""))
            .ToList();
        LotteryRepository.SaveEntities(tickets);
        PossessionLotteryRepository.SaveEntities(held);

        // Both saves are done, so an error in the handler must not turn the issue into a failure.
        // The look-up of the handler is inside the lambda and is covered too.
        SuppressExceptionCall(() => LocatorHelper.LotteryEventHandler.PublishLottery(
            request.EventId, new PublishCampaignDTO(campaign), held.ConvertAll(each => new PossessionLotteryDTO(each))));
        return new LotteryPublishResult(held, held.Count);
    }

    /// <summary>
    /// Catches only what is thrown before the action returns, not what work it started throws
    /// later.
    /// </summary>
    private static void SuppressExceptionCall(Action action)
    {
        try
        {
            action();
        }
        catch (System.Exception exception)
        {
            LogHelper.LogException(exception);
        }
    }

    private readonly record struct Request(int EventId, int CampaignId, int Count, DateTime At, string? AttachedInfo);
}
