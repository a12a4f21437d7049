/*
 * Stores and loads the events that the player has joined, with a flag for whether the results were
 * announced. Reads attach the full event, and saves write back only its id. An event is listed as
 * unannounced as long as its stored row has the flag unset.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads and saves the player's part in each event.</summary>
internal static class ParticipatedLotteryEventRepository
{
    public static int GetNextParticipatedLotteryEventId() => ExternalDataProvider.GetNextPlayerParticipatedLotteryEventId();

    /// <summary>
    /// Null means that the player has no record for this event; a record whose event is missing
    /// from the master throws in Build.
    /// </summary>
    public static ParticipatedLotteryEvent? FetchParticipatedLotteryEvent(int lotteryEventId) =>
        ExternalDataProvider.PlayerParticipatedLotteryEvents.FirstOrDefault(row => row.LotteryEventId == lotteryEventId) is { } found
            ? Build(found)
            : null;

    public static IReadOnlyList<ParticipatedLotteryEvent> GetUnannouncedParticipatedLotteryEvents() =>
        [.. ExternalDataProvider.PlayerParticipatedLotteryEvents.Where(row => !row.IsAnnouncedWinning).Select(Build)];

    public static void SaveEntities(IEnumerable<ParticipatedLotteryEvent> participatedLotteryEvents) =>
        ExternalDataProvider.SaveParticipatedLotteryEvents(
            [.. participatedLotteryEvents.Select(part => new PlayerPossessionLotteryEventEntity(part))]);

    /// <summary>
    /// Looks up the event for each row, so one record with a missing event fails the whole list.
    /// </summary>
    private static ParticipatedLotteryEvent Build(IPlayerParticipatedLotteryEvent row) =>
        new(row.ParticipatedLotteryEventId, LotteryEventRepository.GetLotteryEvent(row.LotteryEventId), row.IsAnnouncedWinning);

    private sealed class PlayerPossessionLotteryEventEntity(ParticipatedLotteryEvent part) : IPlayerParticipatedLotteryEvent
    {
        public int ParticipatedLotteryEventId { get; set; } = part.ParticipatedLotteryEventId;
        public int LotteryEventId { get; set; } = part.LotteryEvent.LotteryEventId;
        public bool IsAnnouncedWinning { get; set; } = part.IsAnnouncedWinning;
    }
}
