namespace Torvane0.Database.Service;

/// <summary>The one sink of usage reports, and the lifetime counters that some of them carry.</summary>
public static partial class AnalyticsService
{
    private const string PlayerIdSentKey = "send_player_once";

    private static bool _isGAInitialized;
    private static bool _hasSentEventLaunchApp;

    private static PlayerAnalyticsEntity Totals => PlayerDatas.AnalyticsEntity;

    public static void InitializeGameAnalytics()
    {
        if (_isGAInitialized)
            return;

        _isGAInitialized = true;
        Device.Analytics.StartDesignEvents();
    }

    public static void SetAnalyticsUserId(string? userId)
    {
        if (string.IsNullOrEmpty(userId))
            return;

        Device.Analytics.SetUserId(userId);
        Device.Crashes.SetUserId(userId);
    }

    /// <summary>May be called on any thread.</summary>
    public static void LogEvent(string name, string param = "1") => MainThread.Post(() =>
    {
        Device.Analytics.LogEvent(name, ("param", param));
        if (_isGAInitialized)
            Device.Analytics.LogDesignEvent($"{name}:{param}", float.TryParse(param, out var value) ? value : 0);
    });

    public static void SendAttDimention(AttStatus attStatus) => Device.Analytics.SetDimension(1, $"Att{attStatus}");

    public static void CountUpAndSendLogEvent(AnaLogType eventName, ref int count) => eventName.LogEvent(++count);

    public static void SendLaunchAppLogEvent()
    {
        if (_hasSentEventLaunchApp)
            return;

        _hasSentEventLaunchApp = true;
        CountAndSave(AnaLogType.EventLaunchApp, ref Totals.TotalLaunchAppCount);
    }

    public static void SendLogPlayerIdOnce()
    {
        if (MarkOnce(PlayerIdSentKey))
            AnaLogType.EventPlayerId.LogEvent(PlayerDatas.PlayerEntity.OldPlayerId);
    }

    /// <summary>Names the band that holds a value, such as "4_5" or "13_over"; empty below the first of the ascending bounds.</summary>
    public static string RangeKeyword(int[] values, int targetValue) => Array.FindLastIndex(values, bound => bound <= targetValue) switch
    {
        < 0 => "",
        var last when last == values.Length - 1 => $"{values[last]}_over",
        var band => $"{values[band]}_{values[band + 1] - 1}",
    };

    /// <summary>True the first time that this device is asked about a key.</summary>
    internal static bool MarkOnce(string key)
    {
        if (Preferences.GetInt(key) == 1)
            return false;

        Preferences.SetInt(key, 1);
        Preferences.Save();
        return true;
    }

    private static void CountAndSave(AnaLogType eventName, ref int count)
    {
        CountUpAndSendLogEvent(eventName, ref count);
        SaveTotals();
    }

    private static void SaveTotals() => PlayerDatas.SaveAsync<PlayerAnalyticsEntity>().Forget();
}
