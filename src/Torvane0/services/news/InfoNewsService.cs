namespace Torvane0.Database.Service;

/// <summary>The news items and which of them have been read.</summary>
public static partial class InfoNewsService
{
    /// <summary>The player's rows by key, kept up by <see cref="PlayerDatas"/>.</summary>
    public static Dictionary<string, PlayerInfoNewsEntity> PlayerDic { get; set; } = [];
}
