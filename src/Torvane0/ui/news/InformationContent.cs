namespace Torvane0.Outgame.Popup;

/// <summary>One row of the news list.</summary>
[Prefab(PrefabsType.InformationContent)]
public sealed class InformationContent : Component
{
    private Label _title = null!;
    private Label _description = null!;
    private Button _btnInfoDetail = null!;
    private Node _iconNew = null!;

    public Action? OnTap { get; set; }

    public void Refresh(InfoNewsData news)
    {
        _title.Text = news.Title.Replace("\n", "");
        _description.Text = $"{news.StartDateTime:yyyy.MM.dd}";
        _iconNew.SetActive(!news.IsGachaAppeal && !PlayerDatas.HasRead(news.id));
    }

    protected override Node Layout() => _btnInfoDetail = Tappable(ListRow(
        Column(_title = Line().Wide(336), _description = Caption()).Gap(0).Aligned(Anchor.Left),
        Spring(),
        _iconNew = Chip("NEW", Theme.Rose)));

    protected override void OnCreate()
    {
        _title.Alignment = Anchor.Left;
        _btnInfoDetail.OnClick.RefreshListenerWithSE(() => OnTap?.Invoke());
    }
}
