namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a tower floor's goal door, or the strange door of a boss stage.</summary>
public sealed class DoorTile : BaseTilePrefab
{
    protected override void OnMapGenerated()
    {
        var type = TowerService.SelectedTower?.GameModeType.ToDoorType()
            ?? (IngameService.CurOfflineMapType == OfflineMapType.ExNormal ? DoorType.ExBoss : null);
        if (type is not null && GetComponentInParent<GridController>() is { } field && field.GenerateDoor(CurGrid, type.Value) is { } door)
            field.GoalDoors.Add(door);
    }
}
