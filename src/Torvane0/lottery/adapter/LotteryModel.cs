using Fenmoor.Shared.Extension;
using Fenmoor.SharedOutGame.Lottery.Scripts.Application;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

public enum SampleLotteryCampaign { SamplePublish = 1 }

/// <summary>The lottery at the game clock's time, for the event that is on. What needs an event throws without one.</summary>
public sealed class LotteryModel
{
    private const int Campaign = (int)SampleLotteryCampaign.SamplePublish;

    /// <summary>In whole seconds: a period ends at 23:59:59, and the rest of that second would belong to none.</summary>
    public DateTime SampleCurrentAt => MWUtil.Time.GetDateTime(Math.Floor(MWUtil.Time.GetNow()));

    public bool IsPresentationLotteryTerm =>
        CurrentEvent is var current && MWUtil.Time.IsDuringTerm(current.PresentationLotteryStartAt, current.PresentationLotteryEndAt);

    private static SampleAdapter Adapter => SampleAdapter.Instance;

    private LotteryEventDTO CurrentEvent =>
        FetchCurrentLotteryEvent()?.LotteryEventDTO ?? throw new LotteryDataMismatchException("No lottery event is active.");

    public Task Setup(DateTime currentAt) =>
        LotteryProvider.Setup(new LotteryContext(Adapter, Adapter, Adapter, Adapter), currentAt, CancellationToken.None);

    public Task Setup(string currentAtText) => Setup(Adapter.ToDateTime(currentAtText));

    public LotteryEventSummaryDTO? FetchCurrentLotteryEvent() => LotteryProvider.FetchCurrentLotteryEvent(SampleCurrentAt);

    /// <summary>Issues one ticket, in either period. Null while no event is on.</summary>
    public async Task<LotteryPublishResult?> GetSampleLottery(CancellationToken cancellationToken) =>
        FetchCurrentLotteryEvent()?.LotteryEventDTO is { } current
            ? await LotteryProvider.PublishLotteryIgnorePeriod(current.LotteryEventId, Campaign, 1, SampleCurrentAt, "", cancellationToken)
            : null;

    public LotteryStatusDTO GetLotteryStatus() => LotteryProvider.GetLotteryStatus(CurrentEvent.LotteryEventId);

    /// <summary>The current event's wins. The draw may not have been held yet, so the tickets are checked first.</summary>
    public WinningLotteryHistory GetWinningLotteryHistory()
    {
        LotteryProvider.ValidateWinnerLottery(SampleCurrentAt);
        return LotteryProvider.GetWinningLotteryHistory(CurrentEvent.LotteryEventId);
    }

    /// <summary>The held tickets whose set has a mark, by mark and then by number.</summary>
    public IReadOnlyList<(LotteryDTO Ticket, int OptionId)> GetPossessionLotteries()
    {
        var status = GetLotteryStatus();
        var options = status.LotteryEvent.LotteryOptionSet.LotteryOptionSets;
        return [.. status.PossessionLotteryDTOs
            .Where(held => options.ContainsKey(held.Lottery.LotterySet))
            .Select(held => (Ticket: held.Lottery, OptionId: options[held.Lottery.LotterySet].ToInt()))
            .OrderBy(pair => pair.OptionId)
            .ThenBy(pair => pair.Ticket.LotteryNumber)];
    }

    public async Task WinnerLotteryValidation(CancellationToken cancellationToken)
    {
        LotteryProvider.ValidateWinnerLottery(SampleCurrentAt);
        await LotteryProvider.GrantWinnerLotteryPrize(SampleCurrentAt, cancellationToken);
        await LotteryProvider.ProvideWinnerLotteryAnnounce(SampleCurrentAt, cancellationToken);
    }

    /// <summary>One of the current event's winning pairs, at random.</summary>
    public (int Set, int Number) GetWinningLotteryId()
    {
        return GetWinningLotteryHistory().WinningLotteries.Values
            .SelectMany(result => result.Grade.WinningCondition.WinningNumberSet.WinningNumbers)
            .ToList()
            .GetAtRandom();
    }

    /// <summary>For testing: a ticket that is sure to win. It is not saved.</summary>
    public void PublishWinningLottery()
    {
        var (set, number) = GetWinningLotteryId();
        var (ticketId, heldId) = (Adapter.GetNextPlayerLotteryId(), Adapter.GetNextPlayerPossessionLotteryId());
        Adapter.SamplePlayerLotteries.Add(
            new() { LotteryId = ticketId, LotteryEventId = CurrentEvent.LotteryEventId, Set = set, Number = number });
        Adapter.SamplePlayerPossessionLotteries.Add(new()
        {
            PossessionLotteryId = heldId,
            LotteryId = ticketId,
            CampaignId = Campaign,
            AcquireDateAt = Adapter.ToDateTimeString(SampleCurrentAt),
        });
    }

    public void ChangeCurrentAtToDistributionPeriod() => TravelTo(current => current.DistributionLotteryStartAt);

    public void ChangeCurrentAtToPresentationPeriod() => TravelTo(current => current.PresentationLotteryStartAt);

    private void TravelTo(Func<LotteryEventDTO, DateTime> moment)
    {
        if (FetchCurrentLotteryEvent() is { } summary)
            MWUtil.Time.UpdateManualTime(moment(summary.LotteryEventDTO));
    }
}
