/*
 * Once the map is generated, creates an ice statue under the grid controller, gives it this tile's
 * cell and adds it to FragileStatues.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks an ice statue.</summary>
public sealed class FragileStatueTile : BaseTilePrefab
{
    protected override void OnMapGenerated()
    {
        if (GetComponentInParent<GridController>() is not { } field)
            return;
        if (PrefabsType.gimmick_fragile_statue.InstantiateThis<FragileStatue>(field.Node) is not { } statue)
            return;

        statue.CurGrid = CurGrid;
        field.FragileStatues.Add(statue);
    }
}
