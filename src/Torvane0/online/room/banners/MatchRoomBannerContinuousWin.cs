/*
 * Shows the current win streak beside a fixed row of three prize steps. Layout creates the step
 * views and collects them in _steps; the timer event then calls Refresh, which looks up the
 * current reward id, reads the streak and the rewards with it, and writes them into those same
 * views.
 */
namespace Torvane0.Online;

/// <summary>The survival banner: the streak so far and its first prizes, shaded when the player has them.</summary>
[Prefab(PrefabsType.MatchRoomBannerContinuousWin)]
public sealed class MatchRoomBannerContinuousWin : IntervalUpdateMonoBehaviour
{
    private const int StepsShown = 3;

    /// <summary>
    /// Filled by Step in display order, which Refresh relies on to pair each view with its reward.
    /// </summary>
    private readonly List<(RewardThumbnail Prize, Label Wins, Node Shadow)> _steps = [];
    private Label _textCount = null!;
    private Node _prizes = null!;

    protected override Node Layout() => MatchRoomBanner.Plate(
        Theme.Flame,
        [VorgelGameMode.Vs100],
        Column(Outlined("現在の連勝"), _textCount = GoldText()).Gap(0).Growing(),
        _prizes = Row([.. Enumerable.Range(0, StepsShown).Select(_ => Step())]).Gap(8).Snug());

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private Node Step()
    {
        var (prize, wins) = (Node.Create<RewardThumbnail>().Untappable(), Outlined(size: Theme.TextSmall));
        var shadow = Cover(Icon("Check", 40));
        _steps.Add((prize, wins, shadow));
        return Column(Box(80, 80, prize.Filling(), shadow), wins).Gap(0).Snug();
    }

    private void Refresh()
    {
        var id = IngameResultService.GetCurrentConsecutiveWinsRewardId(ConsecutiveWinGameMode.Survival, isPermanent: true);
        _textCount.Text = $"{IngameResultService.GetConsecutiveWinCount(id)}";
        var rewards = IngameResultService.GetConsecutiveWinsRewards(id);
        // With fewer than 3 rewards the whole row is hidden, so no step stands there empty.
        _prizes.Active = rewards.Count >= StepsShown;
        // Zip stops at the shorter list: of 5 rewards, only the first 3 are shown.
        foreach (var (view, step) in _steps.Zip(rewards))
        {
            view.Prize.InitWithMode(step.Detail.RewardType, step.Detail.RewardValue, RewardThumbMode.Others);
            view.Wins.Text = $"{step.WinCount}連勝";
            // A skin is also shaded when IsNewSkin denies it, even if this step has not been
            // received; other prizes go by IsReceived alone.
            view.Shadow.Active =
                step.IsReceived || (step.Detail.RewardType == RewardType.Skin && !SkinService.IsNewSkin(step.Detail.RewardValue));
        }
    }
}
