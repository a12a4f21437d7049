namespace Torvane0.Ingame;

partial class GridController
{
    /// <summary>The cell of the first gimmick within range, which need not be the nearest; the invalid cell when there is none.</summary>
    public GridCell GetGimmickGrid<T>(GridCell curGrid, float range, List<T> gimmicks, List<GridCell> ignores) where T : BasePhotonObject
    {
        foreach (var gimmick in gimmicks)
        {
            if (gimmick.IsAlive && Vector2.DistanceSquared(gimmick.CurGrid.Position, curGrid.Position) <= range * range
                && !IsIgnore(ignores, gimmick.CurGrid))
                return gimmick.CurGrid;
        }

        return default;
    }
}
