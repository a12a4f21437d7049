/*
 * Converts a pet gacha term's stored numbers into the egg type and the lot group to draw from.
 */
namespace Torvane0.Database;

/// <summary>The egg and the lot groups of a pet gacha term.</summary>
public static class PetGachaTermEntityExtension
{
    public static GachaEggType GetGachaEggType(this PetGachaTermEntity entity) => (GachaEggType)entity.gacha_type;

    /// <summary>
    /// Pickup2, Normal4 and Pickup4 have no case here, so they draw from group_normal_1.
    /// </summary>
    public static int GetGroupId(this PetGachaTermEntity entity, GachaRarityType gachaRarityType) => gachaRarityType switch
    {
        GachaRarityType.Normal2 => entity.group_normal_2,
        GachaRarityType.Normal3 => entity.group_normal_3,
        GachaRarityType.Pickup3 => entity.group_pick_up_3,
        _ => entity.group_normal_1,
    };
}
