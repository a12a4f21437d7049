namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a roulette pillar, which only a player who is alone meets.</summary>
public sealed class SpinStatueTile : TilePrefab
{
    /// <summary>How many wheels must be passed.</summary>
    public int SpinNum { get; set; } = 1;
}
