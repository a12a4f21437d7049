namespace Torvane0.Outgame.SkinShop;

/// <summary>What the shop's eggs cost: coins for the blue one, egg fragments for the golden one.</summary>
public static class ShopEggPrice
{
    public static int Price(this EggType type) =>
        (int)MasterDatas.GetParam(type == EggType.Normal ? "shop_egg_aozeni_cost" : "shop_egg_fragment_cost", 0);

    /// <summary>Whether this week's limit leaves one to buy.</summary>
    public static bool IsInStock(this EggType type) =>
        type.GetPurchaseLimit() < 1 || PetService.GetPlayerEggPurchasedCount(type) < type.GetPurchaseLimit();

    public static bool IsAffordable(this EggType type) => Purse(type) >= type.Price();

    /// <summary>The price is saved with whatever the egg brings.</summary>
    public static void Pay(this EggType type) => Purse(type) -= type.Price();

    private static ref int Purse(EggType type) =>
        ref type == EggType.Normal ? ref PlayerDatas.PlayerEntity.Coin : ref PlayerDatas.PlayerEntity.EggFragment;
}
