namespace Torvane0.Database.Service;

/// <summary>The ranking events.</summary>
public static partial class EventGameService
{
    // TODO(services): the event that runs now
    public static EventEntity GetNowEventInfo() => new();
}
