/*
 * Shows an article's title, start date and unread chip in a tappable row; Refresh fills it, and a
 * tap runs whatever OnTap holds at that moment.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>One row of the news list.</summary>
[Prefab(PrefabsType.InformationContent)]
public sealed class InformationContent : Component
{
    private Label Title = null!;
    private Label Description = null!;
    private Button btnInfoDetail = null!;
    private Node IconNew = null!;

    /// <summary>
    /// The list assigns this instead of adding to it, so a reused row opens its present item alone.
    /// </summary>
    public Action? OnTap { get; set; }

    public void Refresh(InfoNewsData news)
    {
        Title.Text = news.Title.Replace("\n", "");
        Description.Text = $"{news.StartDateTime:yyyy.MM.dd}";
        RefreshIconNew(news);
    }

    /// <summary>
    /// A gacha entry wears no chip: its id is a term id, which could equal the id of some article.
    /// </summary>
    public void RefreshIconNew(InfoNewsData news) => IconNew.SetActive(!news.IsGachaAppeal && !PlayerDatas.HasRead(news.id));

    protected override Node Layout() => btnInfoDetail = Tappable(ListRow(
        Column(Title = Line().Wide(336), Description = Caption()).Gap(0).Aligned(Anchor.Left),
        Spring(),
        IconNew = Chip("NEW", Theme.Rose)));

    protected override void OnCreate()
    {
        Title.Alignment = Anchor.Left;
        btnInfoDetail.OnClick.RefreshListenerWithSE(() => OnTap?.Invoke());
    }
}
