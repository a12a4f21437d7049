/*
 * Receives the lottery's events and converts its times. PublishLottery and AnnounceWinnerLottery
 * note what happened last, and the announcement also opens a popup and hands back its task.
 * GrantPrize pays nothing itself: it queues the grade and marks its wins as unpaid, and
 * SettleGrantedPrizes later closes them. ResetData clears all of this state.
 */
using Fenmoor.Shared.Utility;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.View;
using Fenmoor.SharedOutGame.Lottery.Scripts;
using System.Globalization;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game as the lottery's host: its tables, its log, its announcement and its pictures.</summary>
public sealed partial class SampleAdapter : Singleton<SampleAdapter>, IExternalLotteryModel, ILotteryEventHandler
{
    /// <summary>
    /// Used for both parsing and writing, so that text from ToDateTimeString can be read back by
    /// ToDateTime.
    /// </summary>
    public const string DataTimeStringFormat = MWUtil.Time.DateFormat;

    public Action<LogLevel, string> Logger => Log.Write;

    /// <summary>
    /// Each publication replaces the one before. After ResetData the event id is 0 and the other
    /// two parts are null.
    /// </summary>
    public (int EventId, PublishCampaignDTO? Campaign, IReadOnlyList<PossessionLotteryDTO>? Tickets) LastPublishLottery { get; set; }

    public LotteryEventDTO? LastAnnouncedLotteryEvent { get; set; }

    /// <summary>The grades that the latest draw granted. The starter's delegate pays their items.</summary>
    public List<GrantedGrade> LastWinningLotteryDTOs { get; } = [];

    public DateTime ToDateTime(string dateTimeString)
    {
        try
        {
            // The text must match the format exactly, whatever the device's culture. If it does
            // not, the error is logged and the caller gets default, which is 1 January of year 1.
            return DateTime.ParseExact(dateTimeString, DataTimeStringFormat, CultureInfo.InvariantCulture);
        }
        catch (FormatException error)
        {
            Log.Error($"{dateTimeString} {error}");
            return default;
        }
    }

    public string ToDateTimeString(DateTime dateTime) => dateTime.ToString(DataTimeStringFormat, CultureInfo.InvariantCulture);

    public void PublishLottery(
        int lotteryEventId, PublishCampaignDTO publishCampaign, IReadOnlyList<PossessionLotteryDTO> publishedLotteries) =>
        LastPublishLottery = (lotteryEventId, publishCampaign, publishedLotteries);

    public Task AnnounceWinnerLottery(
        LotteryEventDTO dto, IReadOnlyDictionary<LotteryWinningGrade, GradeResult> winningLotteryDTOs, CancellationToken cancellationToken)
    {
        LastAnnouncedLotteryEvent = dto;
        Log.Info($"AnnounceWinnerLottery winningLotteries count :{winningLotteryDTOs.Count}, "
            + $"LotteryEventId:{dto.LotteryEventId}, EventDisplayName{dto.EventDisplayName}");

        var popup = Open<WinnerAnnouncementPopup>("SampleWinnerAnnouncementPopup");
        popup?.Setup(dto, winningLotteryDTOs);
        // Without a popup the task is already complete, so the draw goes on at once instead of
        // waiting for a window that never opened.
        return popup?.Show(cancellationToken) ?? Task.CompletedTask;
    }

    public Task GrantPrize(
        LotteryEventDTO eventDTO, LotteryWinningGrade winningGrade, IReadOnlyList<WinningLotteryDTO> winningLotteryDTOs,
        CancellationToken cancellationToken)
    {
        LastWinningLotteryDTOs.Add(new GrantedGrade(eventDTO, winningGrade, winningLotteryDTOs));
        // From here until the settlement, SaveWinningLotteries writes these wins as not granted,
        // even if the lottery says they are. The ids must therefore be in the set before the wins
        // are saved.
        _unpaidWins.UnionWith(winningLotteryDTOs.Select(win => win.WinningLotteryId));
        Log.Info($"GrantPrize  LotteryEventId:{eventDTO.LotteryEventId}, "
            + $"EventDisplayName{eventDTO.EventDisplayName}, WinningGrade:{winningGrade}");
        return Task.CompletedTask;
    }
}

/// <summary>The tickets that won one grade of one event.</summary>
public sealed record GrantedGrade(LotteryEventDTO Event, LotteryWinningGrade Grade, IReadOnlyList<WinningLotteryDTO> Winners);
