namespace Torvane0.Database.Service;

/// <summary>The set-up of the current or next match.</summary>
public static partial class IngameService
{
    public static VorgelGameMode CurrentGameMode { get; set; }
}
