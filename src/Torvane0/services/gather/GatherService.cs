namespace Torvane0.Database.Service;

/// <summary>The medal-collecting event.</summary>
public static partial class GatherService
{
    // TODO(services): whether the current box may be refilled
    public static bool CanResetGacha() => false;
}
