namespace Torvane0.Outgame;

/// <summary>Skins in rows of three under a filter bar. It is empty until its owner refreshes it.</summary>
public abstract class SkinListView(float height) : Component, IListSource
{
    private const float RowHeight = 215;

    private readonly Subject<int> _onClickThumbnailAsObservable = new();
    private SkinListFilterUI _filterUI = null!;
    private RecyclingList _scroller = null!;
    private List<SkinListDataSource> _dataSources = [];
    private bool _forceHideParticle;

    /// <summary>Changes show with the next refresh.</summary>
    public MaskThumbnailValidator Validator { get; } = new() { CanOpen = true };

    /// <summary>The ids of tapped skins, when the validator does not let them open.</summary>
    public Observable<int> OnClickThumbnailAsObservable => _onClickThumbnailAsObservable;

    /// <summary>Shows the rows anew, from the top.</summary>
    public void RefreshListView()
    {
        ReloadDataSource();
        _scroller.ReloadData();
    }

    /// <summary>Redraws the rows in sight, which keep their skins and their place.</summary>
    public void RefreshActiveCellView()
    {
        ReloadDataSource();
        _scroller.RefreshActiveCellViews();
    }

    public void ForceHideParticle()
    {
        _forceHideParticle = true;
        _scroller.RefreshActiveCellViews();
    }

    public int GetNumberOfCells(RecyclingList list) => _dataSources.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => RowHeight;

    public ListCell GetCellView(RecyclingList list, int dataIndex)
    {
        var cell = list.GetCellView<MaskTrio>();

        // The list goes on counting rows that a refresh in place has dropped; those stay blank.
        var row = _dataSources.ElementAtOrDefault(dataIndex) ?? new();
        cell.OnRefreshActiveCellView = trio =>
            trio.SetData(row, Validator, _forceHideParticle, OnClickEvent, OnNeedRefresh);
        cell.RefreshCellView();
        return cell;
    }

    protected abstract IEnumerable<SkinEntity> Skins();

    protected override Node Layout() => Column(
        _filterUI = Node.Create<SkinListFilterUI>(),
        _scroller = ScrollList(spacing: 0).Fixed(height),
        Node.Create(new ScrollButtons(_scroller))).Gap(8);

    protected override void OnStart()
    {
        _scroller.Source = this;
        _filterUI.OnFilterChangedAsObservable.Subscribe(_ => RefreshListView()).AddTo(this);
    }

    private void OnClickEvent(int skinId) => _onClickThumbnailAsObservable.OnNext(skinId);

    private void OnNeedRefresh(int skinId) => RefreshActiveCellView();

    private void ReloadDataSource()
    {
        _dataSources = Skins().Where(skin => _filterUI.FilterFunc?.Invoke(skin) ?? true).ToDataSources();
        _forceHideParticle = false;
    }
}
