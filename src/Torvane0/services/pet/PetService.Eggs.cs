/*
 * Picks the pet that an egg hatches and records the plain egg bought in the shop. A draw goes from
 * the open term to its rate table, then to a rarity, that rarity's group and one of the group's
 * active pets. GetPetRandom only picks: the pet becomes the player's through ApplyPlayerPet.
 */
namespace Torvane0.Database.Service;

partial class PetService
{
    public static PetInfoEntity? GetPetRandom(EggType type) => GetPetRandom(type.ToGachaEggType());

    /// <summary>Draws the pet that an egg hatches; none when no term is open or its group has no pet.</summary>
    public static PetInfoEntity? GetPetRandom(GachaEggType type)
    {
        if (MasterDatas.List<PetGachaTermEntity>().Find(row => row.GetGachaEggType() == type && MasterDatas.IsUnlock(row)) is not { } term)
            return null;

        var rates = MasterDatas.List<PetGachaAppearTableEntity>().Get(term.appear_table_id);
        var groupId = term.GetGroupId(rates.GetRarityRandom(Rng.Range(0, 100), isGuarantee: false));
        var pets = GetActivePets();
        // Rows whose pet is not active turn into null here, and the validator keeps the draw from
        // returning one.
        return MasterDatas.List<PetGachaGroupEntity>()
            .Where(row => row.group_id == groupId)
            .Select(row => pets.FindById(row.pet_id))
            .GetRandom(validator: pet => pet != null);
    }

    public static List<PetInfoEntity> GetActivePetsFromEgg(EggType type) =>
        GetActivePets().FindAll(pet => !type.IsGolden() || pet.Rarity > 1);

    public static int GetPlayerEggPurchasedCount(EggType type) =>
        type == EggType.Normal ? PlayerDatas.PlayerEntity.NormalEggPurchasedCount : 0;

    public static void ApplyShopEggAndSave(EggType eggType)
    {
        if (eggType != EggType.Normal)
            return;

        PlayerDatas.PlayerEntity.NormalEggPurchasedCount++;
        // A time above 0 is what IsNestTaken tests, so this also marks the nest as taken.
        PlayerDatas.PlayerEntity.LastEggGotAt = (long)MWUtil.Time.GetRunningNow();
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
    }
}
