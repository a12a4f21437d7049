/*
 * Shows the odds as one flat run of rows in a recycling list. OnEnable rebuilds _lines level by
 * level, each line pairing a height with a function that binds its cell. The list then asks for
 * both by index through IListSource. A level gives its heading, its skins by rarity, and then its
 * other prizes.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The odds of every level of the blue-ball gacha, the top level first.</summary>
public sealed class PopupBlueBallGachaPercentage : BasePopup, IListSource
{
    private const float LevelHeight = 72;

    /// <summary>
    /// Binding is deferred until the list asks for a row, while the height is known beforehand for
    /// scrolling.
    /// </summary>
    private readonly List<(float Height, Func<RecyclingList, ListCell> Bind)> _lines = [];
    private RecyclingList _contentRoot = null!;

    public static string Path() => "Prefabs/Outgame/AodamaGacha/AodamaGachaTop/PopupAodamaGachaPercentage";

    public int GetNumberOfCells(RecyclingList list) => _lines.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => _lines[dataIndex].Height;

    public ListCell GetCellView(RecyclingList list, int dataIndex) => _lines[dataIndex].Bind(list);

    protected override Node Layout() => Dialog(
        title: _Title = Heading("ガチャ提供割合"),
        body: _contentRoot = ScrollList(4).Fixed(680),
        buttons: [_OkButton = QuietButton()]);

    protected override void OnEnable()
    {
        base.OnEnable();
        // Enabling the popup again would otherwise repeat every row.
        _lines.Clear();
        foreach (var level in Enumerable.Reverse(BlueBallService.GetCurrentTermExpEntities()))
            AddLevel(level);
        // Set last, so that the list finds the rows complete.
        _contentRoot.Source = this;
    }

    private static string OtherName(GachaDetailEntity prize) => prize.GetItemType() switch
    {
        RewardType.Coin => $"青銭{prize.item_value} {RewardType.Coin.Unit()}",
        RewardType.Word => $"「{MasterDatas.List<EmotionWordEntity>().Get(prize.item_value).EmotionWord}」",
        var type => RewardSentenceUtil.GetRewardSentence(type, prize.item_value, ": "),
    };

    /// <summary>
    /// Shares are worked out against the level's own total rather than taken as stored: a
    /// percentRaw of 30 in a total of 120 shows as 25.00%.
    /// </summary>
    private void AddLevel(BlueBallGachaExpEntity level)
    {
        var prizes = BlueBallService.GetGachaDetails(GachaService.GroupIds(level.gacha_group_ids));
        // A lookup gives an empty sequence for a missing key, so a level without skins needs no
        // special case.
        var isSkin = prizes.ToLookup(prize => prize.GetItemType() == RewardType.Skin);
        float total = prizes.Sum(prize => prize.percentRaw);
        Add<BlueBallGachaLvHeader>(LevelHeight, cell => cell.Init($"{MasterDatas.GetWord("blue_ball_gacha_title", "")}Lv{level.Lv}"));
        // GroupBy keeps the order of first appearance, so the rarities follow the descending sort
        // made before it.
        foreach (var rarity in isSkin[true].OrderByDescending(prize => prize.SortOrderValue()).GroupBy(prize => prize.GetRarity()))
        {
            AddHeader(SkinEntityExtension.GetRarityStr(rarity.Key), rarity);
            foreach (var prize in rarity)
                AddSkin(SkinService.GetSkin(prize.item_value), Share([prize]), prize.IsPickup());
        }

        // Added even when the level holds nothing but skins.
        AddHeader("その他", isSkin[false]);
        foreach (var prize in isSkin[false])
            AddText(OtherName(prize), Share([prize]), prize.IsPickup());

        float Share(IEnumerable<GachaDetailEntity> rows) => rows.Sum(row => row.percentRaw) / total * 100;

        void AddHeader(string text, IEnumerable<GachaDetailEntity> rows) =>
            Add<GachaPercentageHeader>(GachaPercentageHeader.Height, cell => cell.Init(text, Share(rows)));
    }

    /// <summary>
    /// Skins below LeastRarity get a plain text row with their name; the rest get the taller appeal
    /// cell, which is given the skin's id.
    /// </summary>
    private void AddSkin(SkinEntity skin, float share, bool isPickUp)
    {
        if (skin.Rarity < CellGachaAppeal.LeastRarity)
            AddText(skin.Name, share, isPickUp);
        else
            Add<CellGachaAppeal>(CellGachaAppeal.Height, cell => cell.Init(RewardType.Skin, skin.id, share, isPickUp));
    }

    private void AddText(string name, float share, bool isPickUp) =>
        Add<GachaPercentageContent>(GachaPercentageContent.Height, cell => cell.ApplyData(name, $"{share:F2}%", isPickUp));

    /// <summary>
    /// Wraps the typed fill so that rows of different cell types can share one list.
    /// </summary>
    private void Add<T>(float height, Action<T> fill) where T : ListCell, new() => _lines.Add((height, list => list.GetCellView(fill)));
}
