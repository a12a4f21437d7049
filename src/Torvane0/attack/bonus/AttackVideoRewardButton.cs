namespace Torvane0.Outgame;

/// <summary>Opens the menu of timed bonuses, and grants the one whose video was watched.</summary>
public sealed class AttackVideoRewardButton(float size) : HomePoller, IAttackVideoRewardDelegate
{
    private Button _button = null!;
    private Node _nowVisibleObjects = null!;
    private Node _outOfDateVisibleObjects = null!;
    private int _runningCount = -1;

    public void AttackVideoRewardClicked(CellAttackVideoRewardType cellType) =>
        GlobalEventDispatcher.Invoke(DispatchEventType.ApplyRewardsAndShowResultIfEnable, cellType.GetRewardType(), 1, (Action)RefreshPowers);

    protected override Node Layout() => _button = TileButton("Icons/Reward/AttackTimeBonus_Attack", "ボーナス", size).Holding(
        _nowVisibleObjects = Sparkles(size * 1.2f),
        _outOfDateVisibleObjects = Icon("Video", 32).At(Anchor.TopRight, 8, 8));

    protected override void OnCreate() =>
        _button.OnClickAsObservableWithSE().Subscribe(_ => BasePopup.Open<AttackVideoReward>()?.Delegate = this).AddTo(this);

    protected override void Poll()
    {
        var isRunning = CellAttackVideoRewardTypeCanTapValidator.IsExistsInEffect();
        _nowVisibleObjects.SetActive(isRunning);
        _outOfDateVisibleObjects.SetActive(!isRunning);

        // A party that only trains beats no boss, and would otherwise keep a bonus that has run out.
        if (CountRunning() != _runningCount)
            RefreshPowers();
    }

    private static int CountRunning() => CellAttackVideoRewardTypeCanTapValidator.All.Count(type => type.PlayerRow().IsInEffectiveTime());

    private void RefreshPowers()
    {
        _runningCount = CountRunning();
        AttackPartyService.RefreshPartyInfo();
        MyPowerType.Hp.RefreshValue();
    }
}
