/*
 * Checks the prices and the rotation of what is sold. For each edition of the year, Run looks for
 * offers that overlap on a shelf, coin prices far from the gem price, games dearer than the plain
 * machine, and balls dearer than the prize they buy. One PriceList over the whole year serves the
 * price comparisons. The rotation of skins is checked last and across editions, since two turns
 * that follow each other may lie in different ones.
 */
namespace Torvane0.Content;

using static RewardKind;

/// <summary>Shelves that repeat themselves, and one thing at two very different prices.</summary>
internal sealed class ShopCheck : ContentCheck
{
    /// <summary>
    /// Applies in both directions: against 100 gems, 150 is accepted and 151 is reported, whichever
    /// side is the dearer.
    /// </summary>
    private const double LargestMarkup = 1.5;

    public override void Run(CheckContext context)
    {
        var prices = new PriceList(context.Year);
        foreach (var edition in context.Year)
        {
            CheckShelf(edition.Rows("gem_shop"), "item_type", "item_value");
            CheckShelf(edition.Rows("skin_shop_detail"), "reward_type", "skin_id");
            CheckShops(edition, prices);
            CheckGames(edition);
            CheckBalls(edition, prices);
        }

        var skins = context.Year.SelectMany(edition => edition.Rows("gem_shop")).Where(offer => offer.Number("item_type") == (int)Skin);
        // The same offer can occur in several editions, and would then seem to follow itself;
        // DistinctBy keeps it once.
        foreach (var place in skins.DistinctBy(offer => offer.Id).GroupBy(offer => offer["sort_order"]))
        {
            foreach (var (last, offer) in InTurn(place).Where(pair => pair.Last["item_value"] == pair.Next["item_value"]))
                offer.At("item_value").Error($"skin {last["item_value"]} is on sale twice running: the skins of a place take turns");
        }
    }

    /// <summary>
    /// Pairs each offer with the next one by start date: A, B, C give (A, B) and (B, C), and a
    /// single offer gives no pair.
    /// </summary>
    private static IEnumerable<(MasterRow Last, MasterRow Next)> InTurn(IEnumerable<MasterRow> offers)
    {
        var sorted = offers.OrderBy(offer => offer.Date("start_date")).ToList();
        return sorted.Zip(sorted.Skip(1));
    }

    private static void CheckShelf(IEnumerable<MasterRow> offers, string type, string value)
    {
        foreach (var same in offers.GroupBy(offer => (offer["type"], offer[type], offer[value])))
        {
            // An offer may start at the very moment the last one ends; only an earlier start is an
            // overlap.
            foreach (var (_, offer) in InTurn(same).Where(pair => pair.Next.Date("start_date") < pair.Last.Date("end_date")))
                offer.At(value).Error($"{value}: {offer[value]} is already on the shelf for the same currency");
        }
    }

    /// <summary>A skin may cost more in the skin shop: some are in no machine.</summary>
    private static void CheckShops(MasterEdition edition, PriceList prices)
    {
        var offers = edition.Rows("skin_shop_detail").Where(offer => offer["type"] == "coin");
        foreach (var offer in offers.Where(offer => offer.Number("reward_type") != (int)Skin))
        {
            // Both sides are in gems: 1000 coins at 0.1 gems each make 100. If either has no known
            // price it is null, both comparisons are false, and nothing is reported.
            var asked = offer.Number("cost") * prices.Worth(edition, Coin, 1);
            var worth = prices.Worth(edition, (RewardKind)offer.Number("reward_type"), offer.Number("skin_id"));
            if (asked > worth * LargestMarkup || worth > asked * LargestMarkup)
                offer.At("cost").Error($"cost: this is {asked:0} gems' worth of coins, and the gem shop asks {worth:0}");
        }
    }

    /// <summary>A game's best score must be worth buying: the standing machine has the same prizes.</summary>
    private static void CheckGames(MasterEdition edition)
    {
        foreach (var game in edition.Rows("ConsecutiveTapGachaParamEntity"))
        {
            var machine = edition.Find("gacha_term", game.Number("gacha_term_id"));
            // The plain machine is the first one in the table that draws from the same coin
            // groups.
            var plain = edition.Rows("gacha_term").FirstOrDefault(term => term["coin_gacha_group_ids"] == machine?["coin_gacha_group_ids"]);
            // The limit is the price of max_score single draws: at 100 a draw and a best score of
            // 5, 500 is accepted and 501 is reported. A price that is missing on either side
            // leaves the game unreported.
            if (PriceOf(machine, "consecutive_tap") is { } paid
                && paid.Number("cost_value") > PriceOf(plain, "coin_1")?.Number("cost_value") * game.Number("max_score"))
                paid.At("cost_value").Error($"cost_value: machine {plain?.Id} sells {game["max_score"]} of the same prizes for less");
        }

        // A price is found in two steps: the machine names a row of the price id table, and the
        // given column of that row holds the id in gacha_price.
        MasterRow? PriceOf(MasterRow? machine, string column) =>
            edition.Find("GachaPriceIdTableEntity", machine?.Number("gacha_price_id_table_id") ?? 0) is { } prices
                ? edition.Find("gacha_price", prices.Number(column))
                : null;
    }

    private static void CheckBalls(MasterEdition edition, PriceList prices)
    {
        foreach (var level in edition.Rows("blue_ball_gacha_exp"))
        {
            var groups = level["gacha_group_ids"].Split(',');
            var prizes = edition.Rows("gacha_detail").Where(prize => groups.Contains(prize["group_id"])).ToList();
            // The average worth of a prize, weighted by percent: 80 at 100 gems and 20 at 300 give
            // 140. Dividing by the sum means the percents need not add up to 100. A prize without
            // a known price adds nothing above the line but still counts below it.
            var worth = prizes.Sum(prize => prize.Number("percent") * prices.Worth(edition, Skin, prize.Number("item_id")))
                / prizes.Sum(prize => prize.Number("percent"));
            var cost = prices.Worth(edition, Ball, level.Number("capacity"));
            // Without prizes the average is NaN, and without a price for balls the cost is null;
            // the comparison is false for both.
            if (cost > worth)
                level.At("capacity").Error($"capacity: so many balls cost {cost:0} gems, and a prize is worth {worth:0}");
        }
    }
}
