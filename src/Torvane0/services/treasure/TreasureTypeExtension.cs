namespace Torvane0.Common.Enum;

/// <summary>The traits of each kind of treasure.</summary>
public static partial class TreasureTypeExtension
{
    public static bool ObtainIsUseful(this TreasureType type) =>
        type is not (TreasureType.None or TreasureType.ConfusionGas or TreasureType.SpeedDownGas);
}
