namespace Torvane0.Plugins;

/// <summary>Announces who picked a treasure up.</summary>
public sealed class TreasureSender
{
    public required PlayerChara Chara { get; init; }
    public required ObtainedTreasure Treasure { get; init; }
}
