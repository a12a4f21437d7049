/*
 * Lists the daily and treasure banners and, below them, a cell for each tower of the current term.
 * The timer event set in OnCreate runs Refresh, which reads the towers again and reassigns them to
 * the cells, so new unlocks show while the screen is open.
 */
namespace Torvane0.Outgame;

/// <summary>The entrance to every tower of the term.</summary>
[Prefab(PrefabsType.TowerList)]
public sealed class TowerSelectScreen : OutgameBaseScreen
{
    private Node _scrollContent = null!;

    public TowerEntity[] Datas { get; private set; } = [];

    public void Refresh()
    {
        // Without a running term the list is empty and only the two banners have anything to show.
        Datas = TowerService.GetCurrentTerm() is { id: > 0 } term ? [.. TowerService.GetTowersInTerm(term)] : [];
        var cells = _scrollContent.FitCells<CellTowerSelect, TowerEntity>(PrefabsType.CellTowerSelect, Datas);
        foreach (var (cell, tower) in cells.Zip(Datas))
            (cell.Tower, cell.OnTap) = (tower, Open);
    }

    protected override Node Layout() => ScreenFrame(Heading("青の試練"), Column(
        Node.Create<CellTermTowerSelect>(),
        ScrollColumn(
            Node.Create<TowerSelectTowerDailyCell>(),
            Node.Create<TowerSelectTreasureTowerCell>(),
            _scrollContent = Column().Gap(8))).Gap(4));

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private static void Open(TowerEntity tower) => OutgameScreenType.Tower.TransitionWithParams([tower.id]);
}
