/*
 * Shows the tower's card while a tower row is unlocked; a tap leads to the tower, or to the tower
 * selection below the entry level.
 */
namespace Torvane0.Outgame;

/// <summary>The way into the treasure tower.</summary>
public sealed class HomeBannerTreasureTower() : HomeEventCard("Treasure", "財宝の試練")
{
    public override void Refresh()
    {
        var tower = MasterDatas.FirstUnlocked<TreasureTowerEntity>();
        SetActive(tower is not null);
        if (tower is null)
            return;
        // The dates come from the first unlocked group, not from the tower row; without a group
        // the previous text stays.
        if (MasterDatas.List<TreasureTowerGroupEntity>().Find(group => group.IsUnlock()) is { } current)
            _text.Text = EventCard.Period(current.StartDateTime(), current.EndDateTime());
        _iconImage.SetActive(TowerService.HasTreasureTowerRewards(tower));
    }

    protected override Node Emblem() => Icon("Icons/Mode/TreasureTower");

    protected override void OnTap() =>
        (TowerService.HasReachedEntryLevel ? OutgameScreenType.TreasureTower : OutgameScreenType.TowerSelect).Transition();
}
