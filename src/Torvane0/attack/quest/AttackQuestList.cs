/*
 * Fills a scrolling column with one cell per open dungeon and answers the cells' questions and
 * taps as their delegate. OnStart runs LoadAsync under the loading display, and Fill makes the
 * cells, hands each its data, clears old daily counts and may show the all-out war tutorial. Later
 * changes are picked up by the cells themselves, which refresh periodically; the list is not built
 * again here.
 */
namespace Torvane0.Outgame;

/// <summary>Lists the open dungeons, and sends the party into the one chosen.</summary>
public sealed partial class AttackQuestList : Component, IAttackQuestListCellDelegate
{
    private const string WarTutorialKey = "has_shown_first_all_out_war_tutorial";

    private Node _content = null!;
    private AttackQuestListCellData[] _datas = [];

    /// <summary>
    /// The main dungeon is left out. Dungeons that are open but still locked for the player stay
    /// in, and their cells show a lock.
    /// </summary>
    public static AttackQuestListCellData[] GenerateDatas() =>
    [
        .. MasterDatas.List<AttackDungeonEntity>()
            .Where(dungeon => dungeon.id > AttackDungeonEntity.MainId && MasterDatas.IsUnlock(dungeon))
            .OrderByDescending(dungeon => dungeon.sort_order)
            .Select(dungeon => new AttackQuestListCellData(dungeon)),
    ];

    public void AttackQuestListCellTapped(AttackQuestListCellData cellData) =>
        ShowPopupAttackSelectDungeonLevelAsync(cellData, Lifetime).Forget();

    public void HelpAttackQuestListCellTapped(AttackQuestListCellType cellType) =>
        cellType.ToTutorialType().ShowPopupAsync(isAlwaysShowButton: true).Forget();

    /// <summary>
    /// A dungeon that the player has no row for yet gets no badge, even though all its plays are
    /// left.
    /// </summary>
    public bool CanShowAttackQuestListCellBadge(AttackQuestListCellData data) =>
        data.Dungeon is { } dungeon
        && PlayerDatas.List<PlayerAttackDungeonEntity>().Find(row => row.DungeonId == dungeon.id) is { } mine
        && dungeon.HasPlaysLeft(mine);

    protected override Node Layout()
    {
        var scroll = ScrollColumn().Gap(Theme.Gap);
        _content = scroll.Content;
        return scroll;
    }

    protected override void OnStart() => CommonLoading.I.WhileAsync(LoadAsync).Forget();

    private async Task LoadAsync()
    {
        await Wait.NextFrame(Lifetime);
        Fill();
        // Keeps the loading display up for one more frame after the cells are made.
        await Wait.NextFrame(Lifetime);
    }

    private void Fill()
    {
        _datas = GenerateDatas();
        var cells = _content.FitCells<AttackQuestListCell, AttackQuestListCellData>(PrefabsType.AttackQuestListCell, _datas);
        // Pairs cells and data by position. The delegate is assigned first, because setting the
        // data refreshes a started cell, which then asks the delegate about its badge.
        foreach (var (cell, data) in cells.Zip(_datas))
            (cell.Delegate, cell.Data.Value) = (this, data);

        ResetDailyCounts();
        // Locked wars do not count, so the tutorial waits until the player can enter one.
        if (_datas.Any(data => data.Dungeon is { } dungeon && dungeon.IsAllOutWar() && !dungeon.IsLocked()))
            ShowFirstAllOutWarTutorialIfEnableAsync(Lifetime).Forget();
    }

    private static void ResetDailyCounts()
    {
        // LastClearedAt is left as it is, so a row keeps matching until its dungeon is entered
        // again; setting 0 once more does no harm.
        var stale = PlayerDatas.List<PlayerAttackDungeonEntity>().FindAll(row => !MWUtil.Time.IsToday15H(row.LastClearedAt));
        stale.ForEach(row => row.TodayClearCount = 0);
        if (stale.Count > 0)
            PlayerDatas.SaveAsync<PlayerAttackDungeonEntity>().Forget();
    }

    private static Task ShowFirstAllOutWarTutorialIfEnableAsync(CancellationToken cancellation)
    {
        if (!FirstVisit.Take(WarTutorialKey))
            return Task.CompletedTask;

        return TutorialType.AttackAllOutWarSeason.ShowPopupAsync(isAlwaysShowButton: true, null, cancellation);
    }
}
