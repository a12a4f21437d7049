namespace Torvane0.Outgame;

/// <summary>Takes over the taps on a floor.</summary>
public interface ITowerCellDelegate
{
    void OnClickTowerCell(TowerDetailEntity towerDetail, TowerCellStateType towerCellStateTypeCell);
}
