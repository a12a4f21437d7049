namespace Torvane0.Database;

/// <summary>Lists the prices of a machine's buttons.</summary>
public static class GachaPriceIdTableEntityExtension
{
    public static int[] Ids(this GachaPriceIdTableEntity gachaPrice) =>
        [gachaPrice.coin_1, gachaPrice.coin_10, gachaPrice.limited_5, gachaPrice.limited_10, gachaPrice.consecutive_tap, gachaPrice.video];
}
