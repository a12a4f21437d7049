/*
 * Shows the streak bonus as seven slots with an animation laid over them, instead of the scrolled
 * calendar. Layout creates both, and the base class's Init calls InitCells, which fills the slots
 * and starts the animation at today. InitCells adds nothing to the base's _cells, so today's
 * reward appears without a cell being stamped first.
 */
namespace Torvane0.Outgame;

/// <summary>A week of rewards in a row, which starts over when a day is missed.</summary>
[Prefab(PrefabsType.ContinuousLoginBonus)]
public sealed class ContinuousLoginBonusScreen : LoginBonusScreen
{
    private readonly RewardThumbnail[] _rewardThumbs = new RewardThumbnail[DailyLoginBonusAnimation.Days];
    private DailyLoginBonusAnimation _dailyLoginBonusAnimation = null!;
    private Image _shadow = null!;

    protected override Node Layout() => Frame(
        Card(
            Box(560, 188, [
                .. Enumerable.Range(0, _rewardThumbs.Length).Select(Slot),
                _dailyLoginBonusAnimation = Node.Create<DailyLoginBonusAnimation>().Filling()]),
            Caption("1日でも空くと1日目に戻ります")).Padded(16, 16),
        _shadow = Blocker(Theme.Ink));

    protected override void OnDisable()
    {
        base.OnDisable();
        // Puts the cover back, so that the next opening is hidden until OnStarted lifts it.
        _shadow.SetActive(true);
    }

    protected override void InitCells(IReadOnlyList<LoginDetailEntity> days, LoginDetailEntity today, int countReceived)
    {
        var showsAll = MasterDatas.IsUnlock("continuous_login_bonus_show_all_rewards");
        foreach (var (index, thumb) in _rewardThumbs.Index())
        {
            // Today's slot stays hidden because the animation drops its own thumbnail there: with
            // 2 days received, index 2 is left free for day 3.
            thumb.SetActive(showsAll && index < days.Count && index != countReceived);
            if (index < days.Count)
                thumb.InitWithMode(days[index].RewardType, days[index].Value, RewardThumbMode.Others);
            if (index < countReceived)
                thumb.RefreshState(StateRewardThumb.Received);
        }

        _dailyLoginBonusAnimation.OnStarted = () => _shadow.SetActive(false);
        _dailyLoginBonusAnimation.Init(today);
        _dailyLoginBonusAnimation.Show(countReceived);
    }

    /// <summary>
    /// The place comes from the animation's own SlotX and SlotY, so the falling reward lands
    /// exactly on its slot.
    /// </summary>
    private Node Slot(int index) => Box(
        76, 76,
        Sliced("UI/Kit/Well").Filling(),
        _rewardThumbs[index] = Node.Create<RewardThumbnail>().Filling(),
        Caption($"{index + 1}日目").At(Anchor.Bottom, 0, -28))
        .At(Anchor.Center, DailyLoginBonusAnimation.SlotX(index), DailyLoginBonusAnimation.SlotY);
}
