namespace Torvane0.Online;

/// <summary>A line of news or advice; without one, its row goes.</summary>
public sealed class MatchRoomNewsText : BaseRefresher
{
    private Label _textNews = null!;

    public override void Refresh()
    {
        var news = MasterDatas.GetMatchNews();
        _textNews.Text = news.Title;
        Node.Parent?.Active = news.id > 0;
    }

    protected override Node Layout() => _textNews = Outlined(size: Theme.TextSmall);
}
