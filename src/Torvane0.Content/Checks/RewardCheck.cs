/*
 * Checks that the value of each reward suits its type. Run goes through the column pairs in
 * Columns for each edition, reads type and value from the row, and reports what Mistake returns at
 * the value column. Mistake decides by type and table, and looks into the edition where the value
 * must be an id, a rarity or a number of balls. Columns is also what OrderCheck and PromiseCheck
 * use to find rewards, so a pair added or removed there changes their results as well.
 */
namespace Torvane0.Content;

using static RewardKind;

/// <summary>A reward's value is an amount, an id, a rarity or seconds, by its type. One of the wrong kind is paid all the same.</summary>
internal sealed class RewardCheck : ContentCheck
{
    /// <summary>
    /// One hour is the least that an AttackAdSkipPass may last, so a count such as 1, written where
    /// seconds are read, is caught.
    /// </summary>
    private const int ShortestPassSeconds = 3600;

    /// <summary>Every pair of columns that holds a reward.</summary>
    internal static readonly (string Table, string Type, string Value)[] Columns =
    [
        ("AttackAllOutWarProgressRewardEntity", "reward_type_int", "reward_params"),
        ("AttackBattlePassDetailEntity", "free_reward_type", "free_reward_value"),
        ("AttackBattlePassDetailEntity", "pay_reward_type", "pay_reward_value"),
        ("AttackDungeonDetailWinRewardEntity", "reward_type_int", "reward_params"),
        ("AttackMissionEntity", "reward_type_int", "reward_params"),
        ("BingoEntity", "reward_type_bingo_int", "reward_params_bingo"),
        ("BingoEntity", "reward_type_complete_int", "reward_params_complete"),
        ("GachaStampDetailEntity", "item_type", "item_params"),
        ("GatherEntity", "loop_reward_type", "loop_reward_params"),
        ("GatherGachaDetailEntity", "item_type", "item_params"),
        ("GatherRankingRewardDetailEntity", "item_type", "item_params"),
        ("GatherRewardEntity", "item_type", "item_params"),
        ("JumpRewardEntity", "reward_type_int", "reward_params"),
        ("JyankenRewardEntity", "item_type", "item_params"),
        ("LotteryPrizeItemSetEntity", "item_type", "item_quantity"),
        ("NotEnoughTokenVideoEntity", "item_type", "item_params"),
        ("RunShopDetailEntity", "item_type", "item_value"),
        ("ScratchRewardEntity", "reward_type_int", "reward_params"),
        ("TreasureTowerRewardEntity", "item_type", "item_params"),
        ("WolfPassRewardEntity", "item_type", "item_params"),
        ("battle_pass_challenge_detail", "free_reward_type", "free_reward_value"),
        ("battle_pass_challenge_detail", "pay_reward_type", "pay_reward_value"),
        ("boss_reward", "present_type", "value"),
        ("challenge_detail_3", "present_id", "value"),
        ("consecutive_wins_reward_detail", "reward_type", "value"),
        ("event_reward", "type_1", "param1"),
        ("event_reward", "type_2", "param2"),
        ("gacha_detail", "item_type", "item_id"),
        ("gem_shop", "item_type", "item_value"),
        ("gp_race_reward", "reward_type", "value"),
        ("home_reward", "item_type", "item_value_success"),
        ("ip2_detail", "present_type", "value"),
        ("level_up", "present_type", "reward_param"),
        ("login_bonus_detail", "present_type", "value"),
        ("name_reward", "present_type", "value"),
        ("race_reward", "reward_type", "value"),
        ("skin_shop_detail", "reward_type", "skin_id"),
        ("special_chance", "reward_type", "reward_value"),
        ("special_event_detail", "present", "value"),
        ("spin_detail", "present_type", "reward_value"),
        ("tower_detail", "present_type", "value"),
    ];

    /// <summary>The tables whose every way of paying draws a random skin first.</summary>
    private static readonly string[] DrawingSkins = ["gacha_detail", "GachaStampDetailEntity", "GatherGachaDetailEntity"];

    /// <summary>The tables whose every way of paying refuses a plain egg to a player who is warming one.</summary>
    private static readonly string[] RefusingEggs = ["gem_shop", "skin_shop_detail"];

    public override void Run(CheckContext context)
    {
        foreach (var edition in context.Editions)
        {
            foreach (var (table, typeColumn, valueColumn) in Columns)
            {
                // A row with an empty type column pays nothing through this pair, so its value is
                // not looked at.
                foreach (var row in edition.Rows(table).Where(row => row[typeColumn] != ""))
                {
                    // TryParse takes member names as well as numbers, and accepts numbers that
                    // have no member. A name it does not know gives null, which ends in the last
                    // arm of Mistake.
                    var kind = Enum.TryParse<RewardKind>(row[typeColumn], out var known) ? known : (RewardKind?)null;
                    // Only the part before the first comma is checked: "5,3" is read as 5. Text
                    // that is no number counts as 0, which the arms that ask for 1 or more then
                    // refuse.
                    var value = double.TryParse(row[valueColumn].Split(',')[0], out var first) ? first : 0;
                    if (Mistake(edition, table, kind, value) is { } mistake)
                        row.At(valueColumn).Error($"{valueColumn} {mistake}");
                }
            }
        }
    }

    /// <summary>
    /// Returns the end of an error message, to be put after the column's name, or null when the
    /// value is acceptable.
    /// </summary>
    private static string? Mistake(MasterEdition edition, string table, RewardKind? kind, double value)
    {
        // The order of the arms matters. RealPresent is first accepted for ScratchRewardEntity,
        // and only then refused for other tables; SkinRandom is first refused outside the drawing
        // tables, and only then checked as a rarity. A plain egg in a shop passes its guarded arm
        // and needs 1 or more like any amount. Balls are refused when no level can hold them: with
        // capacities of 10 and 20, 30 is too many but 20 is not. Without levels there is no upper
        // limit, and the last arm still asks for at least 1.
        return kind switch
        {
            None or Hazure or PremiumAttackPass => null,
            RealPresent when table == "ScratchRewardEntity" => IdOf("RealPresentEntity"),
            GoldAura or SilverAura or BronzeAura or RealPresent or >= End => "is of a type that nothing pays",
            Egg when !RefusingEggs.Contains(table) => "is a plain egg, which would be lost on a player who is warming one",
            Skin => IdOf("skin_costume"),
            Pet => IdOf("pet"),
            AttackSkin => IdOf("AttackBlueEntity"),
            SkinRandom when !DrawingSkins.Contains(table) => "would be paid as a skin's id: only a gacha draws a random skin",
            SkinRandom => Unless(edition.Rows("skin_costume").Any(skin => skin.Number("rarity") == value), "must be a skin's rarity"),
            GoldenEgg or RainbowEgg => Unless(value == 0, "must be 0, or the egg always holds the pet of that id"),
            AttackAdSkipPass => Unless(value >= ShortestPassSeconds, "is the pass's length in seconds: a day is 86400"),
            Ball when edition.Rows("blue_ball_gacha_exp") is [_, ..] levels && levels.All(level => level.Number("capacity") < value) =>
                "is more blue balls than the gacha can take",
            _ => Unless(value >= 1, "must be 1 or more"),
        };

        // The id is compared as a number with the rows of the same edition, so an owner that
        // exists only in another edition does not count.
        string? IdOf(string owner) => Unless(edition.Rows(owner).Any(row => row.Id == value), $"is not the id of any {owner}");

        static string? Unless(bool holds, string demand) => holds ? null : demand;
    }
}
