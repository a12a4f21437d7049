namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a goal gate, which covers two cells to its left and one to its right; in a race, one on each side.</summary>
public sealed class GoalGateTile : TilePrefab
{
    /// <summary>The id of its panel.</summary>
    public int Id { get; set; }

    public bool IsFront { get; set; }
}
