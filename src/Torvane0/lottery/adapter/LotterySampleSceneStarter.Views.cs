/*
 * Builds a hidden column of banner, status and period, and fills it from the current event. Layout
 * must have run before SetStatus or SetupViews, because it creates the views they write to.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

// The lottery's own read-out. It is on no canvas, so players never see it; each status also goes to the log.
partial class LotterySampleSceneStarter
{
    private Image _mainBanner = null!;
    private StatusView _statusView = null!;
    private PeriodShowPanel _periodShowPanel = null!;

    /// <summary>
    /// Reads the field, not the Model property, which could begin another start-up while SetupViews
    /// is running inside one.
    /// </summary>
    private string SampleTime => $"サンプル時間 : {Adapter.ToDateTimeString(_lotteryModel.SampleCurrentAt)}";

    protected override Node Layout() => new(nameof(LotterySampleSceneStarter), Column(
        _mainBanner = Icon(),
        _statusView = Node.Create<StatusView>(),
        _periodShowPanel = Node.Create<PeriodShowPanel>()).Hidden());

    private static string Period(DateTime start, DateTime end) => $"{Adapter.ToDateTimeString(start)} ~ {Adapter.ToDateTimeString(end)}";

    private void SetupViews()
    {
        // Without an event the banner and periods keep what they showed before.
        if (_lotteryModel.FetchCurrentLotteryEvent()?.LotteryEventDTO is not { } current)
            return;

        _mainBanner.Sprite = Adapter.LoadLotteryEventBanner(current.LotteryEventId);
        _periodShowPanel.SetPeriod(
            $"配布期間 :{Period(current.DistributionLotteryStartAt, current.DistributionLotteryEndAt)}",
            $"結果発表期間  :{Period(current.PresentationLotteryStartAt, current.PresentationLotteryEndAt)}",
            SampleTime);
    }

    /// <summary>
    /// The single route for status text from the issuing, draw, list and debug methods.
    /// </summary>
    private void SetStatus(string status) => _statusView.SetStatus(status);
}
