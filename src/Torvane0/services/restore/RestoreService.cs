namespace Torvane0.Database.Service;

/// <summary>One-time repairs of the player's data.</summary>
public static partial class RestoreService
{
    public static void ApplyRestores()
    {
        // TODO(services): run the repairs
    }
}
