/*
 * Reports reward lists in which a better place is worth less than a lesser one. Run splits each
 * table in Lists into its separate lists, puts the places of a list in order from worst to best,
 * and turns each place into a Prize with the gem worth of its rewards. The worths come from one
 * PriceList built over the whole year, through the column pairs of RewardCheck.Columns. Check then
 * compares a prize with the dearest one before it.
 */
namespace Torvane0.Content;

/// <summary>Lists whose better places, steps or wins must not pay less than worse ones.</summary>
internal sealed class OrderCheck : ContentCheck
{
    private enum Best
    {
        /// <summary>
        /// The lowest number is best, as with ranks: Run negates it, so place 3 is sorted before
        /// place 1.
        /// </summary>
        First,
        Last,

        /// <summary>Only the last prize is better than all before it.</summary>
        End,
    }

    /// <summary>The columns that tell a table's lists apart, and the one that orders a list.</summary>
    private static readonly (string Table, string List, string Place, Best Best)[] Lists =
    [
        ("event_reward", "event_id", "id", Best.First),
        ("gp_race_reward", "group_id", "rank_range_min", Best.First),
        ("GatherRankingRewardEntity", "group_id", "top_rank", Best.First),
        ("ScratchRewardEntity", "reward_group_id", "id", Best.First),
        ("LotteryPrizeItemSetEntity", "", "lottery_prize_item_set_id", Best.First),
        ("challenge_detail_3", "challenge_id task_id task_param", "goal", Best.Last),
        ("consecutive_wins_reward_detail", "consecutive_wins_reward_id is_repeat", "win_count", Best.Last),
        ("JyankenRewardEntity", "jyanken_id", "score", Best.Last),
        ("GatherRewardEntity", "gather_id", "score", Best.End),
        ("JumpRewardEntity", "reward_group_id rule_type_int", "score", Best.End),
        ("battle_pass_challenge_detail", "challenge_id", "id", Best.End),
        ("login_bonus_detail", "login_bonus_id", "login_count", Best.End),
        ("race_reward", "group_id", "score", Best.End),
        ("tower_detail", "tower_id", "floor", Best.End),
    ];

    public override void Run(CheckContext context)
    {
        var prices = new PriceList(context.Year);
        foreach (var edition in context.Year)
        {
            foreach (var (table, list, place, best) in Lists)
            {
                // Several column names may be given, separated by spaces; rows belong to one list
                // only when they agree in all of them.
                var columns = list.Split(' ');
                foreach (var rows in edition.Rows(table).GroupBy(row => string.Join(' ', columns.Select(column => row[column]))))
                {
                    // Rows with the same place number are paid together, so they form one prize.
                    // The order must run from worst to best, because Check takes whatever comes
                    // earlier as the lesser prize.
                    var places = rows.GroupBy(row => row.Number(place)).OrderBy(rows => best == Best.First ? -rows.Key : rows.Key);
                    var prizes = places.Select(rows => new Prize(rows.First(), [.. rows.SelectMany(row => Worths(edition, table, row))]));
                    Check([.. prizes], best);
                }
            }
        }

        // Ranking rewards name their parts in detail_ids, so these are looked up in the detail
        // table. Elsewhere a row can hold several rewards, such as both pairs of event_reward, and
        // a type of 0 is left out.
        IEnumerable<double?> Worths(MasterEdition edition, string table, MasterRow row) => table == "GatherRankingRewardEntity"
            ? from detail in edition.Rows("GatherRankingRewardDetailEntity")
              where row["detail_ids"].Split(',').Contains(detail["id"])
              select prices.Worth(edition, (RewardKind)detail.Number("item_type"), detail.Number("item_params"))
            : from column in RewardCheck.Columns
              where column.Table == table && row.Number(column.Type) > 0
              select prices.Worth(edition, (RewardKind)row.Number(column.Type), row.Number(column.Value));
    }

    /// <summary>A prize with an unknown part is worth at least the rest, so only a better one may have it.</summary>
    private static void Check(Prize[] prizes, Best best)
    {
        // With End only the last prize is tested. Groups have at least one row, so that index is
        // never negative, and a lone prize is compared with 0.
        for (var i = best == Best.End ? prizes.Length - 1 : 1; i < prizes.Length; i++)
        {
            // The comparison is with the dearest earlier prize, not the previous one: after 10, 30
            // and 20 gems, a fourth prize of 25 is still reported against 30.
            var (worth, dearest) = (prizes[i].Gems, prizes.Take(i).Select(prize => prize.Gems).DefaultIfEmpty().Max());
            if (worth < dearest && !prizes[i].Worths.Contains(null))
                prizes[i].Row.At("id").Error($"this prize is worth {worth:0.#} gems by the shops' prices, and a lesser one {dearest:0.#}");
        }
    }

    private sealed record Prize(MasterRow Row, double?[] Worths)
    {
        /// <summary>
        /// Sum skips nulls, so this is the worth of the known parts alone: 100 and null give 100.
        /// </summary>
        public double Gems => Worths.Sum() ?? 0;
    }
}
