namespace Torvane0.Database.Service;

/// <summary>The news items and which of them have been read.</summary>
public static class InfoNewsService
{
    /// <summary>The player's rows by key, kept up by <see cref="PlayerDatas"/>.</summary>
    public static Dictionary<string, PlayerInfoNewsEntity> PlayerDic { get; set; } = [];

    public static bool HasUnread() =>
        MasterDatas.List<InfoNewsEntity>().Exists(news => MasterDatas.IsUnlock(news) && !PlayerDic.ContainsKey($"{news.id}"));
}
