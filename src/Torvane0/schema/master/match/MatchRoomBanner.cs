namespace Torvane0.Database;

/// <summary>Marks a banner of the match room with the game modes for which it is shown.</summary>
public sealed class MatchRoomBanner : Component
{
    public IReadOnlyList<VorgelGameMode> GameModes { get; set; } = [];
}
