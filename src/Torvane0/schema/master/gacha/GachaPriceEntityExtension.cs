namespace Torvane0.Database;

/// <summary>Reads the kind of a gacha price.</summary>
public static partial class GachaPriceEntityExtension
{
    public static GachaPriceType GetGachaPriceType(this GachaPriceEntity? item) =>
        item is null ? GachaPriceType.Normal : (GachaPriceType)item._price_type_int;
}
