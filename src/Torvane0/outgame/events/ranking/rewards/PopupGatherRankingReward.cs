/*
 * Lists the bands and their rewards in a recycling list, under the term and, if wanted, the
 * player's medal count. The popup is driven by Data: the subscription made in OnStart fills the
 * texts, and the list asks the popup, as its source, for the number, height and content of its
 * cells. Headings and rewards lie in one flat array and are told apart by IsSection.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>
/// While RewardDatas is null, the list counts no cells and Refresh does not run. An empty array
/// also gives no cells, but the texts are filled.
/// </summary>
public readonly record struct PopupGatherRankingRewardData(
    GatherRankingRewardData[]? RewardDatas, DateTime StartDateTime, DateTime EndDateTime,
    int TokenCount = 0, bool CanShowTokenCount = false);

/// <summary>What each band of ranks earns in a medal event or an all-out war.</summary>
public sealed class PopupGatherRankingReward : BasePopup, IPopupGather, IListSource
{
    private const float CellHeight = 94;

    /// <summary>
    /// Held in fields, so that every GetCellView call passes the list the same delegate instance.
    /// </summary>
    private readonly Func<GatherRankingRewardSection> _sectionPrefab = () => Node.Create<GatherRankingRewardSection>();
    private readonly Func<GatherRankingRewardThumbnailCell> _cellThumbnailPrefab = () => Node.Create<GatherRankingRewardThumbnailCell>();
    private Label _textTerm = null!;
    private Label _textToken = null!;
    private Node _tokenLine = null!;
    private RecyclingList _scroller = null!;

    public ReactiveProperty<PopupGatherRankingRewardData> Data { get; } = new();

    public int GetNumberOfCells(RecyclingList list) => Data.Value.RewardDatas?.Length ?? 0;

    /// <summary>
    /// Headings and rewards share one height, so the index plays no part.
    /// </summary>
    public float GetCellViewSize(RecyclingList list, int dataIndex) => CellHeight;

    public ListCell GetCellView(RecyclingList list, int dataIndex)
    {
        // The array cannot be null for a valid index, since GetNumberOfCells answers 0 without
        // one.
        var data = Data.Value.RewardDatas![dataIndex];
        if (data.IsSection)
        {
            var section = list.GetCellView(_sectionPrefab, _sectionPrefab);
            section.Refresh(data);
            return section;
        }

        var cell = list.GetCellView(_cellThumbnailPrefab, _cellThumbnailPrefab);
        cell.Refresh(data);
        return cell;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("ランキング報酬"),
        body: Column(
            _textTerm = Caption(),
            _tokenLine = Pill(Icon("Icons/Reward/GatherToken", 40), Caption("集めたメダル"), _textToken = GoldText(size: Theme.TextLarge))
                .Tall(56).Hidden(),
            _scroller = ScrollList(spacing: 4).Fixed(640)).Gap(8),
        buttons: [_NoButton = QuietButton()]);

    protected override void OnStart()
    {
        base.OnStart();
        _scroller.Source = this;
        // Subscribing also delivers the current value, so data set before the start is shown too.
        // The initial value has no rewards and is filtered out.
        Data.Where(data => data.RewardDatas is not null).Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(PopupGatherRankingRewardData data)
    {
        _textToken.Text = $"{data.TokenCount} {GatherKit.Unit}";
        // The line is hidden in Layout and appears only when the data allows it, though its text
        // is set either way.
        _tokenLine.SetActive(data.CanShowTokenCount);
        _textTerm.Text = TimeFormatType.YearMonthDayHourMinute.Convert(data.StartDateTime, data.EndDateTime);
    }
}
