namespace Torvane0.Database.Service;

/// <summary>Sends analytics events by kind. Arguments are joined by colons into the event's one parameter.</summary>
public static class AnaLogTypeExtension
{
    public static void LogEvent(this AnaLogType type) => AnalyticsService.LogEvent(type.ToString());

    public static void LogEvent(this AnaLogType type, params int[] args) =>
        AnalyticsService.LogEvent(type.ToString(), string.Join(':', args));

    public static void LogEvent(this AnaLogType type, params string[] args) =>
        AnalyticsService.LogEvent(type.ToString(), string.Join(':', args));

    /// <summary>Sends at most once per device and parameter; true when it was sent now.</summary>
    public static bool LogEventOnce(this AnaLogType type, string param)
    {
        if (!AnalyticsService.MarkOnce($"{type}{param}"))
            return false;

        type.LogEvent(param);
        return true;
    }

    /// <inheritdoc cref="LogEventOnce(AnaLogType, string)"/>
    public static bool LogEventOnce(this AnaLogType type, int param) => type.LogEventOnce($"{param}");
}
