namespace Torvane0.Database.Service;

/// <summary>The skins and which of them the player owns.</summary>
public static partial class SkinService
{
    /// <summary>A blank skin when the id is unknown or still locked.</summary>
    public static SkinEntity GetSkin(int skinId) =>
        MasterDatas.SkinDictionary.TryGetValue(skinId, out var skin) && MasterDatas.IsUnlock(skin) ? skin : new();

    // TODO(services): the player's row of a skin, or an unowned one
    public static PlayerSkinEntity GetPlayerSkin(int skinId) => new() { SkinId = skinId };

    public static bool IsNewSkin(int skinId) => !PlayerDatas.List<PlayerSkinEntity>().Exists(skin => skin.SkinId == skinId);

    public static PlayerSkinEntity CreateNewPlayerSkin(int skinId) => new() { SkinId = skinId, IsNew = IsNewSkin(skinId), Count = 1 };

    /// <summary>The known, unlocked base skins of these rows, in id order.</summary>
    public static List<SkinEntity> ConvertFromPlayerEntity(IEnumerable<PlayerSkinEntity> playerSkins) => [.. playerSkins
        .Where(row => !IsChangedSkinId(row.SkinId) && !IsEvolvedSkinId(row.SkinId))
        .Select(row => GetSkin(row.SkinId))
        .Where(skin => skin.id > 0)
        .OrderBy(skin => skin.id)];

    public static ResultAddPlayerSkin AddPlayerSkin(PlayerSkinEntity playerSkin)
    {
        // TODO(services): count a further copy, log the grant and open the skin's words
        PlayerDatas.AddIfEnable(playerSkin);
        return ResultAddPlayerSkin.None;
    }

    // TODO(services): the path of a skin's thumbnail
    public static string ThumbnailPath(SkinEntity? skin) => "";

    // TODO(services): whether the id is the colour change of a skin
    public static bool IsChangedSkinId(int skinId) => false;

    // TODO(services): whether the id is the evolution of a skin
    public static bool IsEvolvedSkinId(int skinId) => false;

    public static void CreateReverseLookUpSkinIdDictionaryCache()
    {
        // TODO(services): map colour-change and evolve ids to their base skins
    }
}
