/*
 * Shows the odds of a gacha, with tabs for the way of paying and for normal or guaranteed draws,
 * or those of an egg. Data holds the whole selection. A tab change writes a new value to it, and
 * its subscription then runs Refresh, which updates both tab bars and gives the list its source
 * again. The list then asks this popup for the count, height and cell of each line, all read from
 * Rows.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The odds of a gacha or an egg.</summary>
public sealed partial class PopupGachaPercentage : BasePopup, IListSource
{
    private ToggleButtonCellManager _tabPayType = null!;
    private ToggleButtonCellManager _tabGuarenteeType = null!;
    private RecyclingList _scroller = null!;

    /// <summary>
    /// The only place where the selection is kept. The tab bars mirror it and write back to it.
    /// </summary>
    public ReactiveProperty<PopupGachaPercentageData> Data { get; } = new();

    /// <summary>
    /// Asks Data for the table on each use, so count, heights and cells follow the current
    /// selection. No table counts as no lines.
    /// </summary>
    private GachaPercentageData[] Rows => Data.Value.Datas() ?? [];

    public static string Path() => ResourcesData.PopupPath + "PopupGacha/PopupGachaPercentage";

    /// <summary>
    /// Returns null when the popup could not be opened. Data set here reaches Refresh through the
    /// subscription in OnStart.
    /// </summary>
    public static PopupGachaPercentage? Show(PopupGachaPercentageData data)
    {
        var popup = Open<PopupGachaPercentage>();
        popup?.Data.Value = data;
        return popup;
    }

    /// <summary>
    /// An egg has one table and no gacha term.
    /// </summary>
    public static PopupGachaPercentage? Show(EggType typeEgg) => Show(new PopupGachaPercentageData([CalcEggDatas(typeEgg)]));

    public int GetNumberOfCells(RecyclingList list) => Rows.Length;

    /// <summary>
    /// Must sort the cell types in the same way as GetCellView, or lines would get the height of
    /// another kind of cell.
    /// </summary>
    public float GetCellViewSize(RecyclingList list, int dataIndex) => Rows[dataIndex].CellType switch
    {
        GachaPercentageDataType.CellWithImage => CellGachaAppeal.Height,
        GachaPercentageDataType.Header => GachaPercentageHeader.Height,
        _ => GachaPercentageContent.Height,
    };

    /// <summary>
    /// The lambdas fill a cell that may have shown another line before. Text lines get their rate
    /// formatted here, while the other two cells format it themselves.
    /// </summary>
    public ListCell GetCellView(RecyclingList list, int dataIndex) => Rows[dataIndex] switch
    {
        { CellType: GachaPercentageDataType.CellWithImage } row =>
            list.GetCellView<CellGachaAppeal>(cell => cell.Init(row.RewardType, row.RewardValue, (float)row.Percentage, row.IsPickUp)),
        { CellType: GachaPercentageDataType.Header } row =>
            list.GetCellView<GachaPercentageHeader>(cell => cell.Init(SkinEntityExtension.GetRarityStr(row.Rarity), (float)row.Percentage)),
        var row => list.GetCellView<GachaPercentageContent>(cell => cell.ApplyData(
            RewardSentenceUtil.GetRewardSentence(row.RewardType, row.RewardValue, ": "), $"{row.Percentage:F2}%", row.IsPickUp)),
    };

    protected override Node Layout() => Dialog(
        title: _Title = Heading("ガチャ提供割合"),
        body: Column(
            _Description = Paragraph(MasterDatas.GetWord("gacha_rate_popup_description", ""), Theme.TextSmall),
            _tabPayType = Node.Create(new ToggleButtonCellManager(
                ToggleButtonCellManagerType.PayType, [.. Enum.GetValues<PayTypeGachaPercentage>().Select(type => type.Title()!)])),
            _tabGuarenteeType = Node.Create(new ToggleButtonCellManager(ToggleButtonCellManagerType.GuaranteeType, ["通常", "確定枠"])),
            _scroller = ScrollList(4).Fixed(ApplicationExtension.IsPrd ? 620 : 480)).Gap(8),
        buttons: [_OkButton = QuietButton()]);

    protected override void OnStart()
    {
        base.OnStart();
        // Runs Refresh at once with the current value, so the bars take over the selection before
        // their own changes are listened to.
        Data.Subscribe(Refresh).AddTo(this);
        // Skip(1) leaves out the value that a bar delivers on subscribing, so only later changes
        // are written to Data.
        _tabPayType.Data.Skip(1).Subscribe(RefreshTabPayType).AddTo(this);
        _tabGuarenteeType.Data.Skip(1).Subscribe(RefreshGuaranteeType).AddTo(this);
    }

    private void Refresh(PopupGachaPercentageData data)
    {
        // Writing to a bar calls its handler below, which writes the same index back to Data. That
        // value equals the one held, so no new notification follows and the loop ends.
        _tabPayType.Data.Value = _tabPayType.Data.Value with
        {
            CanShow = data.CanShowTabs,
            SelectedIndex = data.PayType,
            Titles = data.GachaTerm is { } term ? Array.ConvertAll(Enum.GetValues<PayTypeGachaPercentage>(), term.GroupIds) : null,
        };
        _tabGuarenteeType.Data.Value =
            _tabGuarenteeType.Data.Value with { CanShow = data.CanShowTabs, SelectedIndex = (int)data.GachaPercentageType };
        // Runs on each change of the selection, since nothing else here tells the list that its
        // lines are different.
        _scroller.Source = this;
    }

    /// <summary>
    /// The index is used as the PayTypeGachaPercentage value, so the tabs must keep the order of
    /// that enum.
    /// </summary>
    private void RefreshTabPayType(ToggleButtonCellManagerData bar) => Data.Value = Data.Value with { PayType = bar.SelectedIndex };

    /// <summary>
    /// The cast relies on the tabs standing in the order of the enum's values, with 通常 at 0 and 確定枠
    /// at 1.
    /// </summary>
    private void RefreshGuaranteeType(ToggleButtonCellManagerData bar) =>
        Data.Value = Data.Value with { GachaPercentageType = (GachaPercentageType)bar.SelectedIndex };
}
