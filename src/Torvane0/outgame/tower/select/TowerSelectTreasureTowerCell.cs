/*
 * Leads to the treasure tower and hides itself while none is unlocked. The badge depends on the
 * unlocked tower, but the dates come from the unlocked group, so the two are looked up separately.
 */
namespace Torvane0.Outgame;

/// <summary>The way into the treasure tower, while one is running.</summary>
public sealed class TowerSelectTreasureTowerCell : TowerSelectBaseTowerCell
{
    private Label _text = null!;

    public override void Refresh()
    {
        base.Refresh();
        var treasure = MasterDatas.FirstUnlocked<TreasureTowerEntity>();
        SetActive(treasure is not null);
        if (treasure is null)
            return;

        _picture.Refresh("Textures/Tower/Main_Weekly/tower_bt_treasure");
        _imageNoti.SetActive(TowerService.HasTreasureTowerRewards(treasure));
        // If no group is unlocked, the text keeps its last value.
        if (MasterDatas.List<TreasureTowerGroupEntity>().Find(group => group.IsUnlock()) is { } running)
        {
            var period = MWUtil.Time.ConvertDateToString(running.StartDateTime(), running.EndDateTime(), TimeFormatType.Full);
            _text.Text = $"{"15時更新！".Yellow()}\n{period}";
        }
    }

    /// <summary>
    /// Needed because the base class's tap leads to the daily tower.
    /// </summary>
    public override void OnTapButton() => Enter(OutgameScreenType.TreasureTower);

    protected override Node Layout() =>
        Banner("財宝の試練", _text = Outlined(size: Theme.TextSmall), Node.Create<TowerSelectTreasureTowerRewardCell>());
}
