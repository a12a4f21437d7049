/*
 * Answers what the player owns and what the number of copies unlocks. Nearly everything rests on
 * FindOwned, which looks up the player's row, and on the copy thresholds in the skin's master
 * data. Other-colour looks unlock first, and evolution needs its own copies on top of those.
 * RefreshSkinCountsAsync turns the same rules into a tally per rarity and publishes it through
 * SkinCounts.
 */
namespace Torvane0.Database.Service;

partial class SkinService
{
    private const int TalliedRarities = 3;

    /// <summary>The copies owned of rarities 1, 2 and 3, as of the last <see cref="RefreshSkinCountsAsync"/>.</summary>
    public static ReactiveProperty<int[]?> SkinCounts { get; } = new();

    /// <summary>The player does not own the skin.</summary>
    public static bool IsNewSkin(int skinId) => FindOwned(skinId) == null;

    /// <summary>
    /// A null row is not new, while an id below 1 counts as new without a lookup.
    /// </summary>
    public static bool IsNewSkin(PlayerSkinEntity? playerSkin) =>
        playerSkin != null && (playerSkin.SkinId < 1 || IsNewSkin(playerSkin.SkinId));

    /// <summary>The player's row, or an unsaved one for a skin that is not owned.</summary>
    public static PlayerSkinEntity GetPlayerSkin(int skinId) => FindOwned(skinId) ?? CreateNewPlayerSkin(skinId);

    public static PlayerSkinEntity GetOriginalPlayerSkin(int skinId) => GetPlayerSkin(GetOriginalSkinId(skinId));

    /// <summary>
    /// IsNew is worked out here, so create the row before the skin is added to the player's table.
    /// </summary>
    public static PlayerSkinEntity CreateNewPlayerSkin(int skinId) => new() { SkinId = skinId, IsNew = IsNewSkin(skinId), Count = 1 };

    public static int OwnedCount(int skinId) => FindOwned(skinId)?.Count ?? 0;

    /// <summary>The known, unlocked base skins of these rows, in id order.</summary>
    public static List<SkinEntity> ConvertFromPlayerEntity(IEnumerable<PlayerSkinEntity> playerSkins) => [.. playerSkins
        .Where(row => GetSkinIdTypeFlags(row.SkinId) == SkinIdTypeFlags.Original)
        .Select(row => GetSkin(row.SkinId))
        .Where(skin => skin.id > 0)
        .OrderBy(skin => skin.id)];

    /// <summary>
    /// With no row the comparison is against null, which gives false.
    /// </summary>
    public static bool CanSkinChange(SkinEntity skin, PlayerSkinEntity? playerSkin) =>
        skin.HasChangedSkin && playerSkin?.Count >= skin.CountForSkinChange;

    public static bool CanSkinChange(PlayerSkinEntity? playerSkin) =>
        playerSkin != null && CanSkinChange(GetSkin(playerSkin.SkinId), playerSkin);

    public static bool CanSkinChange(int skinId) => CanSkinChange(FindOwned(skinId));

    /// <summary>
    /// If the change takes 3 copies and evolution 5, the skin can evolve from 8 copies on. A total
    /// of zero rules evolution out.
    /// </summary>
    public static bool CanEvolve(SkinEntity skin, PlayerSkinEntity? playerSkin) =>
        skin.HasEvolveSkin && UsefulCopies(skin) > 0 && playerSkin?.Count >= UsefulCopies(skin);

    public static bool CanEvolve(PlayerSkinEntity? playerSkin) => playerSkin != null && CanEvolve(GetSkin(playerSkin.SkinId), playerSkin);

    /// <summary>Further copies would unlock nothing.</summary>
    public static bool HasOverflow(int skinId) => FindOwned(skinId)?.Count >= UsefulCopies(GetSkin(skinId));

    /// <summary>
    /// Copies beyond the useful ones are not counted: with 8 useful, 10 owned count as 8. An owned
    /// skin still counts as 1 when its thresholds are zero.
    /// </summary>
    public static int GetSkinCountsByRarity(int rarity) => MasterDatas.SkinDictionary.Values
        .Where(skin => skin.Rarity == rarity && !IsNewSkin(skin.id))
        .Sum(skin => Math.Max(1, Math.Min(UsefulCopies(skin), OwnedCount(skin.id))));

    /// <summary>Tallies one rarity a frame.</summary>
    public static async Task RefreshSkinCountsAsync(CancellationToken cancellationToken = default)
    {
        var counts = new int[TalliedRarities];
        for (var i = 0; i < counts.Length; i++)
        {
            if (i > 0)
                await Wait.NextFrame(cancellationToken);
            // Index 0 holds rarity 1, hence the shift by one.
            counts[i] = GetSkinCountsByRarity(i + 1);
        }

        // Set only once the array is complete, so observers do not see a partial tally.
        SkinCounts.Value = counts;
    }

    private static int UsefulCopies(SkinEntity skin) => skin.CountForSkinChange + skin.CountForEvolve;

    /// <summary>
    /// Returns the row held in the player's table, so callers change it in place and then save;
    /// null means not owned.
    /// </summary>
    private static PlayerSkinEntity? FindOwned(int skinId)
    {
        foreach (var row in PlayerDatas.List<PlayerSkinEntity>())
        {
            if (row.SkinId == skinId)
                return row;
        }

        return null;
    }
}
