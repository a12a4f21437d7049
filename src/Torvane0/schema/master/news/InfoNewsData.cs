namespace Torvane0.Database;

/// <summary>An entry of the news list: a row of the news table or the announcement of a running gacha.</summary>
public sealed class InfoNewsData : CommonUnlockEntity
{
    private const int NewsIdWeight = 100;

    public InfoNewsData(InfoNewsEntity news) : this(news, news.id * NewsIdWeight)
    {
        Title = news.Title;
        Text = news.Text;
        FileName = news.FileName;
        Link = news.Link;
    }

    public InfoNewsData(GachaTermEntity gachaTerm) : this(gachaTerm, gachaTerm.id)
    {
        Title = gachaTerm.NewsTitle();
        IsGachaAppeal = true;
    }

    private InfoNewsData(CommonUnlockEntity source, int tieBreak)
    {
        id = source.id;
        RefreshDateTimes(source.StartDate, source.EndDate);
        SortOrder = StartDateTime.ToUnixTime() + tieBreak;
    }

    public string Title { get; } = "";
    public string Text { get; } = "";
    public string FileName { get; } = "";
    public string Link { get; } = "";
    public bool IsGachaAppeal { get; }

    /// <summary>Higher sorts first. It holds a time in seconds, which outgrows 32 bits in 2038.</summary>
    public long SortOrder { get; }
}
