namespace Torvane0.Database;

/// <summary>A reward as the treasure popups show it.</summary>
public sealed class TreasureReward
{
    public RewardType Type { get; set; }
    public int Amount { get; set; }
    public string Title { get; set; } = "";
    public string Desc { get; set; } = "";
}
