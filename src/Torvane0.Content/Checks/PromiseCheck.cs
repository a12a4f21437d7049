/*
 * Looks for promises on the game's pages that the master data does not keep. For each edition of
 * the year, CheckStars tests the rarity of gacha prizes, and Run then gathers the reward types
 * that occur in RewardCheck.Columns and looks for the types in Earned that are missing. Editions
 * are judged one by one, so a reward that is paid in one does not cover for another.
 */
namespace Torvane0.Content;

using static RewardKind;

/// <summary>What the game's pages promise, and no row keeps.</summary>
internal sealed class PromiseCheck : ContentCheck
{
    /// <summary>
    /// These are minimums: a prize with exactly this many stars keeps the promise.
    /// </summary>
    private const int StarsOfTenDraw = 2;
    private const int StarsOfSpecialDraw = 3;
    private const int StarsOfFullBallGacha = 3;

    /// <summary>The tables whose pages say that something can be earned, and its reward type.</summary>
    private static readonly (string Table, RewardKind Type, string Promise)[] Earned =
    [
        ("AttackBattlePassTermEntity", PremiumAttackPass, "the premium attack pass"),
        ("GatherEntity", GatherToken, "medals"),
        ("GatherEntity", SkinExchangeTicket, "the skin exchange ticket"),
        ("LotteryEventEntity", LotteryTicket, "lottery tickets"),
        ("ScratchTermEntity", ScratchTicket, "scratch tickets"),
        ("WolfPassEntity", WolfPass, "the premium wolf pass"),
        ("battle_pass_term", BattlePass, "the premium pass"),
    ];

    public override void Run(CheckContext context)
    {
        foreach (var edition in context.Year)
        {
            CheckStars(edition);
            // The shops are among these columns too, so a type that is merely sold counts as paid.
            var paid = RewardCheck.Columns
                .SelectMany(column => edition.Rows(column.Table).Select(row => (RewardKind)row.Number(column.Type)))
                .ToHashSet();
            // A table without rows has no page to break a promise, so nothing is reported for it;
            // otherwise its first row carries the error.
            foreach (var (table, _, promise) in Earned.Where(earned => !paid.Contains(earned.Type)))
                edition.Rows(table).FirstOrDefault()?.At("id").Error($"its page promises {promise}, and no row pays that");
        }
    }

    private static void CheckStars(MasterEdition edition)
    {
        foreach (var machine in edition.Rows("gacha_term"))
        {
            // The machines with special prices have a page, and a promise, of their own.
            var stars = machine.Number("purchase_only_type") > 0 ? StarsOfSpecialDraw : StarsOfTenDraw;
            // Only prizes marked as guaranteed are held to the promise here; the others may have
            // fewer stars.
            foreach (var column in new[] { "coin_gacha_group_ids", "purchase_gacha_group_ids", "piece_gacha_group_ids" })
                Check(machine, column, stars, prize => prize["is_guarentee"] == "1");
        }

        // Within a term only the highest level is checked, and there each prize of its groups must
        // have the stars, guaranteed or not.
        foreach (var levels in edition.Rows("blue_ball_gacha_exp").GroupBy(level => level["term_id"]))
            Check(levels.MaxBy(level => level.Number("lv"))!, "gacha_group_ids", StarsOfFullBallGacha, _ => true);

        void Check(MasterRow machine, string column, int stars, Func<MasterRow, bool> canFill)
        {
            var groups = machine[column].Split(',');
            var prizes = edition.Rows("gacha_detail").Where(prize => groups.Contains(prize["group_id"]) && canFill(prize));
            // Only the first prize that falls short is named per column. A prize whose item is not
            // found has null stars, which compares as false, so it is passed over here.
            if (prizes.FirstOrDefault(prize => StarsOf(prize) < stars) is { } prize)
                machine.At(column).Error($"{column}: {stars} stars are promised, and prize {prize.Id} has {StarsOf(prize)}");
        }

        double? StarsOf(MasterRow prize) =>
            edition.Find(prize["item_type"] == "Skin" ? "skin_costume" : "AttackBlueEntity", prize.Number("item_id"))?.Number("rarity");
    }
}
