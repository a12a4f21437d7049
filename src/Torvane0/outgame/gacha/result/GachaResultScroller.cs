namespace Torvane0.Outgame;

/// <summary>The result list. Its rows are recycled, and a few prizes are shown larger so that they fill the stage.</summary>
public sealed class GachaResultScroller : Component
{
    private static readonly (int MostPrizes, int Columns, float Scale)[] Shapes =
        [(1, 1, 2.4f), (4, 2, 1.5f), (6, 3, 1.3f), (int.MaxValue, 4, 1)];

    private RecyclingList _scrollRect = null!;
    private float _listLength;

    public List<GachaResultCellData> Datas { get; set; } = [];

    public void Refresh()
    {
        var (_, columns, scale) = Array.Find(Shapes, shape => Datas.Count <= shape.MostPrizes);
        var rows = Datas.Chunk(columns).ToList();
        _listLength = rows.Count * (GachaResultCell.Height * scale + _scrollRect.Spacing);
        _scrollRect.Show<CellRow, GachaResultCellData[]>(
            rows, GachaResultCell.Height * scale, (row, cells) => row.ProvideData(cells, scale));
    }

    protected override Node Layout() => Well(_scrollRect = ScrollList()).Padded(8, 8).Tinted(Color.White.WithAlpha(0.8f)).Growing();

    // A list shorter than the view sits in its middle.
    protected override void OnLateUpdate()
    {
        var margin = new Insets(0, Math.Max(8, (_scrollRect.ViewLength - _listLength) / 2));
        if (margin == _scrollRect.Padding)
            return;

        _scrollRect.Padding = margin;
        _scrollRect.ReloadData();
    }

    /// <summary>A row keeps the cells that it has made, for the next prizes that it shows.</summary>
    private sealed class CellRow : ListCell
    {
        private readonly List<GachaResultCell> _pool = [];
        private Node _row = null!;

        public void ProvideData(GachaResultCellData[] datas, float scale)
        {
            _row.LocalScale = new Vector3(scale, scale, 1);
            foreach (var (i, data) in datas.Index())
                GetObject(i).Data.Value = data;
            foreach (var spare in _pool.Skip(datas.Length))
                ReturnObject(spare);
        }

        protected override Node Layout() => Box(0, 0, _row = Row().Gap(2).Snug().At(Anchor.Center));

        private static void ReturnObject(GachaResultCell cell) => cell.SetActive(false);

        private GachaResultCell GetObject(int index)
        {
            if (index == _pool.Count)
                _pool.Add(PrefabsType.GachaResultCell.InstantiateThis<GachaResultCell>(_row)!);
            _pool[index].SetActive(true);
            return _pool[index];
        }
    }
}
