/*
 * Computes the lines of the odds tables from master data. Gacha prizes get their shares either
 * from their own weights or from an appear table, and both ways end in Table, which sorts and
 * groups them under rarity headers. Eggs take a separate path through CalcEggDatas, whose order
 * and headers are fixed. Shares are in percent throughout.
 */
namespace Torvane0.Outgame.Popup;

using static GachaPercentageDataType;

// Prize rows become the lines of a table.
partial class PopupGachaPercentage
{
    /// <summary>A table for each set of prizes, by their weights.</summary>
    public static GachaPercentageData[][] CalcPercentageDatasList(GachaDetailEntity[][] gachaDetailsList, bool isGuarantee) =>
        Array.ConvertAll(gachaDetailsList, prizes =>
        {
            // Weights need not add up to 100: weights of 1, 1 and 2 give 25, 25 and 50.
            float total = prizes.Sum(prize => prize.Percent(isGuarantee));
            // A total of 0, as with an empty set or no weights for this draw, gives 0 instead of a
            // division by zero.
            return Table(prizes, prize => total > 0 ? prize.Percent(isGuarantee) / total * 100 : 0, isPickUpLarge: true);
        });

    /// <summary>A table for each set of prizes, whose rarity classes share out the rates of its appear table.</summary>
    public static GachaPercentageData[][] CalcPercentageDatasList(
        (PetGachaAppearTableEntity Rates, GachaDetailEntity[] Prizes)[] appearTuples, bool isGuarantee) =>
        Array.ConvertAll(appearTuples, pair => Table(
            pair.Prizes,
            prize => pair.Rates.GetPercent((GachaRarityType)prize.appear_rarity, isGuarantee)
                / pair.Prizes.Count(other => other.appear_rarity == prize.appear_rarity),
            isPickUpLarge: false));

    /// <summary>
    /// Sorting comes before grouping because GroupBy keeps the order in which rarities first
    /// appear, so the rarity of the highest prize leads. Each header holds the sum of its prizes'
    /// shares. Picture lines go to rarities from LeastRarity up, and also to pickups when
    /// isPickUpLarge is set.
    /// </summary>
    private static GachaPercentageData[] Table(GachaDetailEntity[] prizes, Func<GachaDetailEntity, double> share, bool isPickUpLarge) =>
    [
        .. prizes.OrderByDescending(prize => prize.SortOrderValue()).GroupBy(prize => prize.GetRarity()).SelectMany(rarity => rarity
            .Select(prize => new GachaPercentageData(
                rarity.Key,
                share(prize),
                rarity.Key >= CellGachaAppeal.LeastRarity || (isPickUpLarge && prize.IsPickup()) ? CellWithImage : CellTextOnly,
                prize.IsPickup(),
                prize.GetItemType(),
                prize.item_value))
            .Prepend(new(rarity.Key, rarity.Sum(share), Header))),
    ];

    private static GachaPercentageData[] CalcEggDatas(EggType typeEgg)
    {
        // Uses the first unlocked term of the egg's type. Without one the table is empty.
        var term = MasterDatas.List<PetGachaTermEntity>()
            .Find(row => row.gacha_type == (int)typeEgg.ToGachaEggType() && MasterDatas.IsUnlock(row));
        if (term is null)
            return [];

        var rates = MasterDatas.List<PetGachaAppearTableEntity>().Get(term.appear_table_id);
        // A set keeps the membership test in Pets quick, as it runs for each row of the group
        // table.
        var activePets = PetService.GetActivePetsFromEgg(typeEgg).Select(pet => pet.id).ToHashSet();
        // The headers take their rates straight from the appear table and don't depend on how many
        // pets are listed. Rarity 3 adds up its pickup and normal rates and lists the pickups
        // first.
        return
        [
            new(3, rates.normal_3 + rates.pickup_3, Header),
            .. Pets(3, term.group_pick_up_3, rates.pickup_3, isPickUp: true),
            .. Pets(3, term.group_normal_3, rates.normal_3),
            new(2, rates.normal_2, Header),
            .. Pets(2, term.group_normal_2, rates.normal_2),
            new(1, rates.normal1(false), Header),
            .. Pets(1, term.group_normal_1, rates.normal1(false)),
        ];

        // Splits a group's rate evenly over its active pets: 12 percent over 4 pets gives 3 each.
        // Inactive pets are removed before the count, so they take no share. An empty group yields
        // no lines.
        IEnumerable<GachaPercentageData> Pets(int rarity, int groupId, double share, bool isPickUp = false)
        {
            var pets = MasterDatas.List<PetGachaGroupEntity>().FindAll(row => row.group_id == groupId && activePets.Contains(row.pet_id));
            return pets.OrderByDescending(row => row.priority)
                .Select(row => new GachaPercentageData(rarity, share / pets.Count, CellWithImage, isPickUp, RewardType.Pet, row.pet_id));
        }
    }
}
