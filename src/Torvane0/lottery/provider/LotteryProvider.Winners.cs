using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Application;

partial class LotteryProvider
{
    /// <summary>Offers the host the unpaid wins, a grade at a time. What it does not accept is offered again by the next call.</summary>
    public static async Task GrantWinnerLotteryPrize(DateTime validateAt, CancellationToken cancellationToken)
    {
        var groups = WinningLotteryRepository.GetUnGrantPrizeLotteries()
            .Where(win => win.Lottery.PublisherEvent.PresentationLotteryPeriod.IsAfterStart(validateAt))
            .GroupBy(win => win.Lottery.PublisherEvent.LotteryEventId)
            .SelectMany(ofEvent => ofEvent.GroupBy(win => win.LotteryGrade.Rank));
        foreach (var wins in groups)
        {
            await LocatorHelper.ExternalLotteryModel.GrantPrize(
                new LotteryEventDTO(wins.First().Lottery.PublisherEvent),
                wins.Key,
                [.. wins.Select(win => new WinningLotteryDTO(win))],
                cancellationToken);
            foreach (var win in wins)
                win.GrantPrize();
            WinningLotteryRepository.SaveEntities(wins);
        }
    }

    /// <summary>Has the host show the results of the event in presentation, once, whether or not anything was won.</summary>
    public static async Task ProvideWinnerLotteryAnnounce(DateTime validateAt, CancellationToken cancellationToken)
    {
        // Events that are over are closed with this one. Those still to come keep their announcement.
        var due = ParticipatedLotteryEventRepository.GetUnannouncedParticipatedLotteryEvents()
            .Where(part => part.LotteryEvent.PresentationLotteryPeriod.IsAfterStart(validateAt))
            .ToList();
        var presenting = due.Select(part => part.LotteryEvent)
            .Where(each => each.IsWithinPresentationPeriod(validateAt))
            .Select(each => each.LotteryEventId)
            .ToList();
        if (presenting.Count == 0)
            return;
        if (presenting.Count > 1)
        {
            throw new LotteryDataMismatchException(
                $"Multiple lottery events are on presentation. lotteryEventIds : {string.Join(',', presenting)}");
        }

        var history = GetWinningLotteryHistory(presenting[0]);
        due.ForEach(part => part.AnnounceWinning());
        ParticipatedLotteryEventRepository.SaveEntities(due);

        FooterBannerSwitcher.I?.IsBlockFooterBanner = true;
        try
        {
            await LocatorHelper.ExternalLotteryModel.AnnounceWinnerLottery(
                history.LotteryEvent, history.WinningLotteries, cancellationToken);
        }
        finally
        {
            FooterBannerSwitcher.I?.IsBlockFooterBanner = false;
        }
    }
}
