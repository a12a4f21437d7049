namespace Torvane0.Database.Service;

/// <summary>What the player has done with a news item.</summary>
public static class InfoNewsEntityExtension
{
    public static bool HasRead(this InfoNewsEntity news) => PlayerDatas.HasRead(news.id);
}
