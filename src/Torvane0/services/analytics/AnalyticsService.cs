namespace Torvane0.Database.Service;

/// <summary>Reports what players do.</summary>
public static partial class AnalyticsService
{
    public static void SendLogPlayerIdOnce()
    {
        // TODO(services): log the player's id once per device
    }
}
