/*
 * Lists past gacha prizes in a popup, or a picture and a line of text when there are none. Both
 * Show methods open the popup and pass through Init, which picks the rows with Select and binds
 * each to a GachaHistoryContent cell.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The latest prizes of a kind of gacha, newest first.</summary>
public sealed class PopupGachaHistory : BasePopup
{
    /// <summary>
    /// Applied before hidden rows are dropped, so these still take up places: of 100 matching rows
    /// with 3 hidden, 97 are shown.
    /// </summary>
    private const int MaxRows = 100;

    private RecyclingList _root = null!;
    private Node _empty = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupGacha/PopupGachaHistory";

    /// <summary>
    /// The term is ignored when at least one type is given. With an empty array, the -1 lets the
    /// rows of all terms through.
    /// </summary>
    public static PopupGachaHistory? Show(GachaConsumeType[] types) => Open<PopupGachaHistory>()?.Init(types, -1);

    public static PopupGachaHistory? Show(int gachaTermId) => Open<PopupGachaHistory>()?.Init([], gachaTermId);

    /// <summary>The rows paid in one of the ways; with none given, those of the term, or all for a negative term.</summary>
    public static List<PlayerGachaHistoryEntity> Select(GachaConsumeType[] types, int gachaTermId) =>
    [
        .. Enumerable.Reverse(PlayerDatas.List<PlayerGachaHistoryEntity>())
            .Where(row => !row.IsHeld)
            .Where(row => types.Length > 0 ? types.Contains(row.ConsumeType) : gachaTermId < 0 || row.GachaTermId == gachaTermId)
            .Take(MaxRows)
            .Where(row => !row.IsHidden),
    ];

    public PopupGachaHistory Init(GachaConsumeType[] types, int gachaTermId)
    {
        // Only a single way of paying gets its own title. With none or several, the general
        // heading from Layout stays.
        if (types is [var only])
            _Title.Text = $"{RewardSentenceUtil.Title(only.ToRewardType())}ガチャ履歴";

        var rows = Select(types, gachaTermId);
        // Exactly one of the two is visible: the empty picture or the list, which Layout creates
        // hidden.
        _empty.Active = rows.Count == 0;
        _root.SetActive(rows.Count > 0);
        _root.Show<GachaHistoryContent, PlayerGachaHistoryEntity>(rows, GachaHistoryContent.Height, (cell, row) => cell.ApplyData(row));
        return this;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("ガチャ履歴"),
        body: Column(
            _empty = Column(Icon("UI/Gacha/Machine", 160), Line("まだ引いていません")),
            _root = ScrollList().Fixed(640).Hidden()),
        buttons: [_OkButton = QuietButton()]);
}
