/*
 * Stores and loads the tickets that the player holds, with their campaign, date of acquisition and
 * winning check. A held row has no event id, so reading by event starts from the issued tickets.
 * Build joins the ticket and the campaign, and if either is missing it throws and the whole read
 * fails. Saving writes both back as ids and the date as text.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads and saves held tickets.</summary>
internal static class PossessionLotteryRepository
{
    public static int GetNextPossessionLotteryId() => ExternalDataProvider.GetNextPlayerPossessionLotteryId();

    public static IReadOnlyList<PossessionLottery> GetAllLottery(int lotteryEventId)
    {
        // If tickets 1 and 2 belong to event 10 and ticket 3 to event 11, asking for 10 keeps the
        // held rows of 1 and 2. An unknown event gives an empty list, not an exception.
        var ids = ExternalDataProvider.PlayerLotteries
            .Where(row => row.LotteryEventId == lotteryEventId)
            .Select(row => row.LotteryId)
            .ToHashSet();
        return [.. ExternalDataProvider.PlayerPossessionLotteries.Where(row => ids.Contains(row.LotteryId)).Select(Build)];
    }

    /// <summary>
    /// Not limited to one event.
    /// </summary>
    public static IReadOnlyList<PossessionLottery> GetAllUnverifiedLottery() =>
        [.. ExternalDataProvider.PlayerPossessionLotteries.Where(row => !row.IsValidateWinning).Select(Build)];

    public static void SaveEntities(IEnumerable<PossessionLottery> lotteries) =>
        ExternalDataProvider.SavePossessionLotteries([.. lotteries.Select(held => new PlayerPossessionLotteryEntity(held))]);

    private static PossessionLottery Build(IPlayerPossessionLottery row)
    {
        var held = new PossessionLottery(
            row.PossessionLotteryId,
            LotteryRepository.GetLottery(row.LotteryId),
            CampaignRepository.GetCampaign(row.CampaignId),
            ExternalLotteryModel.ToDateTime(row.AcquireDateAt),
            row.AttachedInfo);
        // The constructor takes no checked flag, so it is set afterwards; without this step the
        // stored flag would be lost on loading.
        if (row.IsValidateWinning)
            held.UpdateValidatedWinning();
        return held;
    }

    private sealed class PlayerPossessionLotteryEntity(PossessionLottery held) : IPlayerPossessionLottery
    {
        public int PossessionLotteryId { get; set; } = held.PossessionLotteryId;
        public int LotteryId { get; set; } = held.Lottery.LotteryId;
        public bool IsValidateWinning { get; set; } = held.IsValidateWinning;
        public int CampaignId { get; set; } = held.PublishCampaign.CampaignId;
        public string AcquireDateAt { get; set; } = ExternalLotteryModel.ToDateTimeString(held.AcquisitionAt);
        public string AttachedInfo { get; set; } = held.AttachedInfo;
    }
}
