namespace Torvane0.Content;

using static RewardKind;

/// <summary>What rewards are worth in gems: the gem shop's prices, and the skin shop's for what only coins buy.</summary>
internal sealed class PriceList
{
    private readonly Dictionary<(RewardKind Type, double Stars), double> _gems = new() { [(Gem, 0)] = 1 };

    public PriceList(IReadOnlyList<MasterEdition> editions)
    {
        Read("gem_shop", "item_type", "item_value", _ => 1);
        Read("skin_shop_detail", "reward_type", "skin_id", offer => offer["type"] == "coin" ? _gems.GetValueOrDefault((Coin, 0)) : 0);

        void Read(string shop, string type, string value, Func<MasterRow, double> gemsPerCost)
        {
            var offers = from edition in editions
                         from offer in edition.Rows(shop)
                         let kind = KindOf(edition, (RewardKind)offer.Number(type), offer.Number(value))
                         let price = offer.Number("cost") * gemsPerCost(offer) / Amount(kind, offer.Number(value))
                         where price > 0
                         orderby price
                         select (kind, price);
            foreach (var (kind, price) in offers.ToList())
                _gems.TryAdd(kind, price);
        }
    }

    /// <summary>Null for what neither shop sells.</summary>
    public double? Worth(MasterEdition edition, RewardKind type, double value)
    {
        var kind = KindOf(edition, type, value);
        return _gems.TryGetValue(kind, out var price) ? price * Amount(kind, value) : null;
    }

    /// <summary>Skins and units cost by their stars.</summary>
    private static (RewardKind Type, double Stars) KindOf(MasterEdition edition, RewardKind type, double value) => type switch
    {
        Skin => (Skin, Stars(edition, "skin_costume", value)),
        SkinRandom => (Skin, value),
        AttackSkin => (AttackSkin, Stars(edition, "AttackBlueEntity", value)),
        _ => (type, 0),
    };

    private static double Stars(MasterEdition edition, string owner, double id) =>
        edition.Find(owner, id)?.Number("rarity") ?? 0;

    /// <summary>The value of an egg is 0, and that of a skin its id.</summary>
    private static double Amount((RewardKind Type, double Stars) kind, double value) => kind.Stars > 0 ? 1 : Math.Max(1, value);
}
