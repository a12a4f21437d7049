namespace Torvane0.Outgame;

/// <summary>Skins in rows of three under a filter bar. It is empty until its owner refreshes it.</summary>
/// <param name="height">That of the list in a dialog. On a screen it takes the room left, and can be searched.</param>
public abstract class SkinListView(float? height) : Component, IListSource
{
    private const float RowHeight = 215;

    private readonly Subject<int> _onClickThumbnailAsObservable = new();
    private readonly Subject<int> _needRefreshAsObservable = new();
    private SkinListFilterUI _filterUI = null!;
    private RecyclingList _scroller = null!;
    private Node? _hint;
    private Label _textEmpty = null!;
    private List<SkinListDataSource> _dataSources = [];
    private bool _forceHideParticle;

    /// <summary>Changes show with the next refresh.</summary>
    public MaskThumbnailValidator Validator { get; } = new() { CanOpen = true };

    /// <summary>The ids of tapped skins, when the validator does not let them open.</summary>
    public Observable<int> OnClickThumbnailAsObservable => _onClickThumbnailAsObservable;

    /// <summary>The ids of skins whose details have closed, and which may look different now.</summary>
    public Observable<int> NeedRefreshAsObservable => _needRefreshAsObservable;

    /// <summary>Shows the rows anew, from the top.</summary>
    public void RefreshListView()
    {
        ReloadDataSource();
        _scroller.ReloadData();
        _textEmpty.SetActive(_dataSources.Count == 0);
        _hint?.Active = _dataSources.Count == 1 && _filterUI.FilterFunc is null;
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

    protected override Node Layout()
    {
        _scroller = ScrollList(spacing: 0).Holding(_textEmpty = Line("あてはまるスキンはありません").Tinted(Theme.Muted).At(Anchor.Center).Hidden());
        if (height is { } fixedHeight)
        {
            _filterUI = Node.Create(new SkinListFilterUI());
            return Column(_filterUI, _scroller.Fixed(fixedHeight), Node.Create(new ScrollButtons(_scroller))).Gap(8);
        }

        var search = TextField("なまえでさがす", limit: 20).Named("Search").Tall(Theme.TouchSize).Growing();
        return Column(
            _filterUI = Node.Create(new SkinListFilterUI(search)),
            Well(_scroller, _hint = ListHint("Icons/Reward/SkinRandom", "ガチャやショップでスキンを集めよう！")).Padded(12, 4).Growing(),
            Row(Icon("Icons/Menu/Search"), search, Node.Create(new ScrollButtons(_scroller, isRow: true))).Gap(8)).Gap(8).Growing();
    }

    protected override void OnStart()
    {
        _scroller.Source = this;
        _filterUI.OnFilterChangedAsObservable.Subscribe(_ => RefreshListView()).AddTo(this);
        NeedRefreshAsObservable.Subscribe(_ => RefreshActiveCellView()).AddTo(this);
    }

    private void OnClickEvent(int skinId) => _onClickThumbnailAsObservable.OnNext(skinId);

    private void OnNeedRefresh(int skinId) => _needRefreshAsObservable.OnNext(skinId);

    private void ReloadDataSource()
    {
        _dataSources = Skins().Where(skin => _filterUI.FilterFunc?.Invoke(skin) ?? true).ToDataSources();
        _forceHideParticle = false;
    }
}
