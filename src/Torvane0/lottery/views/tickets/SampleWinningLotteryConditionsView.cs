using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>The same view, to which a set that its event lacks is an error.</summary>
public sealed class SampleWinningLotteryConditionsView(float width) : WinningLotteryConditionsView(width)
{
    protected override void ReportUnknownSet(int set, LotteryEventDTO eventDto) => LotteryView.ReportUnknownSet(set, eventDto);
}
