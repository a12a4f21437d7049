/*
 * Feeds a recycling list with rows of units and passes taps on as unit ids. SetUp or
 * ReloadDataSource replaces the rows, then the scroller asks for their count, height and cells
 * through the IListSource methods. Validator is shared by all rows, so its owner sets it once for
 * the whole grid.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>Monsters in rows of four, the rarest last. With controls it has a filter bar and buttons that jump to its ends.</summary>
public sealed class AttackBlueListView(bool hasControls) : Component, IListSource
{
    public const int ColumnCount = 4;
    public const float RowHeight = 215;

    private readonly Subject<int> _onClickThumbnailAsObservable = new();
    private SkinListFilterUI? _filterUI;
    private RecyclingList _scroller = null!;
    private List<AttackBlueDTO[]> _dataSources = [];

    public AttackBlueThumbnailValidator Validator { get; } = new();

    /// <summary>The ids of tapped units.</summary>
    public Observable<int> ClickThumbnailAsObservable => _onClickThumbnailAsObservable;

    /// <summary>
    /// Sorts before cutting, so 10 units become rows of 4, 4 and 2. The scroller isn't told of the
    /// new rows here.
    /// </summary>
    public void SetUp(IEnumerable<AttackBlueDTO> dtoList) => _dataSources = [.. dtoList.OrderByRarity().Chunk(ColumnCount)];

    /// <summary>
    /// With no filter bar or no filter set, all units pass. Once a filter is set, a unit without a
    /// skin is left out.
    /// </summary>
    public void ReloadDataSource() => SetUp(AttackPartyService.I.CurrentAttackBlueDTOList.Where(
        unit => _filterUI?.FilterFunc is not { } accepts || (unit.SkinEntity is { } skin && accepts(skin))));

    /// <summary>Shows the owned units anew, from the top.</summary>
    public void RefreshListView()
    {
        ReloadDataSource();
        _scroller.ReloadData();
    }

    /// <summary>Redraws the rows in sight, which keep their place.</summary>
    public void RefreshActiveCellView()
    {
        ReloadDataSource();
        _scroller.RefreshActiveCellViews();
    }

    public int GetNumberOfCells(RecyclingList list) => _dataSources.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => RowHeight;

    public ListCell GetCellView(RecyclingList list, int dataIndex)
    {
        var cell = list.GetCellView<AttackBlueListRowView>();
        // The callback holds the row's index, not its units, so a later redraw reads the newest
        // rows. An index past the end, after the list has shrunk, gives an empty row.
        cell.RefreshActiveCellView =
            row => row.SetData(_dataSources.ElementAtOrDefault(dataIndex) ?? [], Validator, _onClickThumbnailAsObservable.OnNext);
        cell.RefreshCellView();
        return cell;
    }

    protected override Node Layout() => Column(
        _filterUI = hasControls ? Node.Create(new SkinListFilterUI()) : null,
        _scroller = ScrollList(spacing: 0),
        hasControls ? Row(Spring(), Node.Create(new ScrollButtons(_scroller, isRow: true))).Tall(76) : null).Gap(4);

    protected override void OnStart()
    {
        _scroller.Source = this;
        _filterUI?.OnFilterChangedAsObservable.Subscribe(_ => RefreshListView()).AddTo(this);
    }
}
