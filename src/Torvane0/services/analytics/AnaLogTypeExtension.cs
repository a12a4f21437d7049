namespace Torvane0.Database.Service;

/// <summary>Sends analytics events by kind.</summary>
public static class AnaLogTypeExtension
{
    // TODO(services): send the event, once per device
    public static bool LogEventOnce(this AnaLogType type, string param) => false;
}
