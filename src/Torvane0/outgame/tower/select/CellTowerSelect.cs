/*
 * Shows one tower of the term and passes a tap on it to OnTap. Assigning Tower redraws the whole
 * cell, even with the same tower. Progress is asked of TowerService at that moment and not stored,
 * so the owner has to assign Tower again to show a new unlock, as TowerSelectScreen does on its
 * timer.
 */
namespace Torvane0.Outgame;

/// <summary>One tower on the list, with its two best rewards and what unlocks it.</summary>
[Prefab(PrefabsType.CellTowerSelect)]
public sealed partial class CellTowerSelect : Component
{
    private TowerEntity _tower = new();

    public Action<TowerEntity>? OnTap { get; set; }

    public TowerEntity Tower
    {
        get => _tower;
        set
        {
            _tower = value;
            Refresh();
        }
    }

    /// <summary>
    /// An UnlockTowerId below 1 means no tower has to be cleared first. With tower 3 and floor 10,
    /// that floor must be cleared in the current term.
    /// </summary>
    private bool IsUnlocked => TowerService.HasReachedEntryLevel
        && (_tower.UnlockTowerId < 1 || TowerService.GetCurrentTermPlayerTowerDetail(_tower.UnlockTowerId, _tower.UnlockFloor).IsCleard);

    private string LockText => TowerService.HasReachedEntryLevel
        ? $"{TowerService.GetTower(_tower.UnlockTowerId).Name}{_tower.UnlockFloor}Fをクリアで開放"
        : TowerService.EntryLevelText;

    protected override void OnCreate() => _Button.OnClick.RefreshListenerWithSE(() => OnTap?.Invoke(_tower));

    private void Refresh()
    {
        var isUnlocked = IsUnlocked;
        _thumbnail.Refresh($"{ResourcesData.OutgameTowerPath}Blue{_tower.BgVisualType}");
        _textName.Text = _tower.Name;
        _lock.SetActive(!isUnlocked);
        _textLock.Text = isUnlocked ? "" : LockText;
        _Button.Interactable = isUnlocked;
        // The chip goes away once floor 1 is cleared, even while the tower still counts as new.
        _imageNew.SetActive(_tower.IsNew && isUnlocked
            && TowerService.GetFloorState(TowerService.GetCurrentTerm().id, _tower, 1) != TowerCellStateType.Cleard);
        RefreshRewards();
    }

    private void RefreshRewards()
    {
        var highlights = TowerService.GetTowerDetails(_tower).FindAll(floor => floor.IsHighlight);
        foreach (var (index, cell) in _rewards.Index())
        {
            // With one highlight the second cell is hidden and gets null, which its Init ignores.
            cell.SetActive(index < highlights.Count);
            cell.Init(highlights.ElementAtOrDefault(index));
        }
    }
}
