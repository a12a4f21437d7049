/*
 * Turns a row of rarity rates into the class of one draw. The isGuarantee flag picks one of two
 * rate sets, and the small accessors hide that choice from the rest. GetRarityRandom adds up the
 * rates that GetPercent returns per class until the total passes the roll. It draws no random
 * number itself, so the caller supplies the roll.
 */
namespace Torvane0.Database;

/// <summary>Rarity rates in percent, for ordinary and for guaranteed draws. The one-star rate is what remains of 100.</summary>
public sealed class PetGachaAppearTableEntity : CommonMasterEntity
{
    public double normal_2 { get; set; }
    public double pickup_2 { get; set; }
    public double normal_3 { get; set; }
    public double pickup_3 { get; set; }
    public double normal_4 { get; set; }
    public double pickup_4 { get; set; }
    public double guarantee_normal_2 { get; set; }
    public double guarantee_pickup_2 { get; set; }
    public double guarantee_normal_3 { get; set; }
    public double guarantee_pickup_3 { get; set; }
    public double guarantee_normal_4 { get; set; }
    public double guarantee_pickup_4 { get; set; }

    /// <summary>
    /// The other six rates must total at most 100, or this turns negative. With 20, 5, 4, 1, 0 and
    /// 0 it gives 70.
    /// </summary>
    public double normal1(bool isGuarantee) =>
        100 - normal2(isGuarantee) - pickup2(isGuarantee) - normal3(isGuarantee) - pickup3(isGuarantee)
        - normal4(isGuarantee) - pickup4(isGuarantee);

    public double normal2(bool isGuarantee) => isGuarantee ? guarantee_normal_2 : normal_2;
    public double pickup2(bool isGuarantee) => isGuarantee ? guarantee_pickup_2 : pickup_2;
    public double normal3(bool isGuarantee) => isGuarantee ? guarantee_normal_3 : normal_3;
    public double pickup3(bool isGuarantee) => isGuarantee ? guarantee_pickup_3 : pickup_3;
    public double normal4(bool isGuarantee) => isGuarantee ? guarantee_normal_4 : normal_4;
    public double pickup4(bool isGuarantee) => isGuarantee ? guarantee_pickup_4 : pickup_4;

    /// <summary>The percent of a star count, in which three stars include four.</summary>
    public double GetPercent(int rarity, bool isGuarantee) => rarity switch
    {
        1 => normal1(isGuarantee),
        2 => normal2(isGuarantee) + pickup2(isGuarantee),
        3 => normal3(isGuarantee) + pickup3(isGuarantee) + normal4(isGuarantee) + pickup4(isGuarantee),
        _ => 0,
    };

    public double GetPercent(GachaRarityType rarityType, bool isGuarantee) => rarityType switch
    {
        GachaRarityType.Normal1 => normal1(isGuarantee),
        GachaRarityType.Normal2 => normal2(isGuarantee),
        GachaRarityType.Pickup2 => pickup2(isGuarantee),
        GachaRarityType.Normal3 => normal3(isGuarantee),
        GachaRarityType.Pickup3 => pickup3(isGuarantee),
        GachaRarityType.Normal4 => normal4(isGuarantee),
        GachaRarityType.Pickup4 => pickup4(isGuarantee),
        _ => 0,
    };

    /// <summary>The class of a roll from 0 to 100. A roll on a boundary falls into the next class.</summary>
    public GachaRarityType GetRarityRandom(double value, bool isGuarantee)
    {
        double bound = 0;
        // Adds the classes in enum order, so Normal1 must come first and Pickup4 last. With a
        // Normal1 rate of 70, a roll of 69.9 returns Normal1 and a roll of 70 goes on to the next
        // class.
        for (var rarity = GachaRarityType.Normal1; rarity < GachaRarityType.Pickup4; rarity++)
        {
            bound += GetPercent(rarity, isGuarantee);
            if (value < bound)
                return rarity;
        }

        // The rate of Pickup4 is not added above: this class takes whatever the bounds leave,
        // including a roll of exactly 100.
        return GachaRarityType.Pickup4;
    }
}
