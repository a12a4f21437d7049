namespace Torvane0.Online;

/// <summary>The invitation to win in a row, and the streaks that are running.</summary>
public sealed class ContinuousWinCountText(ConsecutiveWinGameMode mode) : Component
{
    private Label _text = null!;

    /// <summary>A line for the limited streak and one, after a break, for the permanent; a single win is no streak.</summary>
    public static string StreakLines(ConsecutiveWinGameMode mode) =>
        (Wins(mode, isPermanent: false) is > 1 and var limited ? $"現在期間限定<color=Yellow>{limited}連勝中</color>" : "")
        + (Wins(mode, isPermanent: true) is > 1 and var permanent ? $"\n通常<color=Yellow>{permanent}連勝中</color>" : "");

    protected override Node Layout() => _text = Paragraph(size: Theme.TextSmall).Aligned(Anchor.Left).Wide(204);

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () => _text.Text = "連続勝利で報酬をゲット" + StreakLines(mode));

    private static int Wins(ConsecutiveWinGameMode mode, bool isPermanent) =>
        IngameResultService.GetConsecutiveWinCount(IngameResultService.GetCurrentConsecutiveWinsRewardId(mode, isPermanent));
}
