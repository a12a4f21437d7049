namespace Torvane0.Outgame.GatiBattle;

/// <summary>A mode's running streaks over their next prizes, with a note for each kind of streak that pays nothing now.</summary>
public sealed class ConsecutiveWinsRewardWrapComponent(ConsecutiveWinGameMode mode) : Component
{
    public Node WinsCountShadow { get; private set; } = null!;
    public Label WinsCountText { get; private set; } = null!;

    protected override Node Layout() => Column(
        WinsCountShadow = Well(WinsCountText = Paragraph()).Padded(8),
        Node.Create(new ContinuousWinRewardButtons(mode)),
        NotAppeard(isPermanent: true),
        NotAppeard(isPermanent: false));

    protected override void OnCreate()
    {
        WinsCountText.Text = ContinuousWinCountText.StreakLines(mode).TrimStart('\n');
        WinsCountShadow.Active = WinsCountText.Text != "";
    }

    private Node? NotAppeard(bool isPermanent) => IngameResultService.GetCurrentConsecutiveWinsRewardId(mode, isPermanent) == 0
        ? Caption($"{(isPermanent ? "通常" : "期間限定")}の連勝報酬はお休み中").Node
        : null;
}
