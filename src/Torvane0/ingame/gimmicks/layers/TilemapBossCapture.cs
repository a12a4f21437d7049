/*
 * Keeps timed marks and works out each one's phase from its age, so no phase is stored. Refresh
 * runs on the timer event, drops expired marks and repaints the rest, while IsIn checks the clock
 * itself and does not depend on the last repaint.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A boss's marks on the floor: yellow as a warning, then red while they catch.</summary>
public sealed class TilemapBossCapture : IntervalUpdateMonoBehaviour
{
    private readonly Tile _caution = new(GimmickArt.Load("gimmick_boss_mark")) { Color = Color.Yellow };
    private readonly Tile _active = new(GimmickArt.Load("gimmick_boss_mark")) { Color = Color.Red };
    private Tilemap _tilemap = null!;

    public List<MapEffectInfo> MapEffectInfoList { get; } = [];

    public void AddEffect(MapEffectInfo mapEffectInfo) => MapEffectInfoList.Add(mapEffectInfo);

    /// <summary>
    /// A mark catches on its own cell and the eight around it: one at (5, 5) covers 4 to 6 on both
    /// axes.
    /// </summary>
    public bool IsIn(GridCell curGrid) => MapEffectInfoList.Exists(mark =>
        IsCatching(mark) && Math.Abs(mark.CurGrid.X - curGrid.X) <= 1 && Math.Abs(mark.CurGrid.Y - curGrid.Y) <= 1);

    protected override Node Layout() => new("", _tilemap = TilemapLayers.Drawn());

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private static double Age(MapEffectInfo mark) => MWUtil.Time.GetUtcNow() - mark.TimeAppearAt;

    private static bool IsWarning(MapEffectInfo mark) => Age(mark) <= MasterDatas.GetParam("boss_capture_caution_time", 2);

    /// <summary>
    /// TimeLimit counts from the mark's appearance and so includes the warning. With the fallback
    /// of 2 and a limit of 5, it catches above age 2 and below 5.
    /// </summary>
    private static bool IsCatching(MapEffectInfo mark) => !IsWarning(mark) && Age(mark) < mark.TimeLimit;

    private void Refresh()
    {
        MapEffectInfoList.RemoveAll(mark => !IsWarning(mark) && !IsCatching(mark));
        _tilemap.Clear();
        // False sorts before true, so catching marks are painted last and stay red where they
        // overlap a warning.
        foreach (var mark in MapEffectInfoList.OrderBy(IsCatching))
        {
            foreach (var cell in mark.CurGrid.GenerateAroundCells())
                _tilemap.SetTile(cell.Position, IsCatching(mark) ? _active : _caution);
        }
    }
}
