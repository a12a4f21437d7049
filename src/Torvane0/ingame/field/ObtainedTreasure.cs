namespace Torvane0.Plugins;

public enum TreasureFromType { TreasureBox, Check, Deadman }

/// <summary>A treasure that was picked up, and from where.</summary>
public sealed class ObtainedTreasure(TreasureType type = default, int amount = 0, TreasureFromType fromType = default)
{
    public int Amount { get; set; } = amount;
    public TreasureFromType FromType { get; set; } = fromType;
    public TreasureType Type { get; set; } = type;
}
