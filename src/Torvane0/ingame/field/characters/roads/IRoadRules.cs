namespace Torvane0.Ingame;

/// <summary>Where a road may lead.</summary>
public interface IRoadRules
{
    /// <summary>A blocked cell can be a road's goal, but no road passes through it.</summary>
    bool Blocks(Vector2Int cell);
}
