namespace Torvane0.Database.Service;

/// <summary>The skins and which of them the player owns.</summary>
public static partial class SkinService
{
    // TODO(services): the unlocked master row of a skin
    public static SkinEntity GetSkin(int skinId) => new();

    // TODO(services): the player's row of a skin, or an unowned one
    public static PlayerSkinEntity GetPlayerSkin(int skinId) => new() { SkinId = skinId };

    public static bool IsNewSkin(int skinId) => !PlayerDatas.List<PlayerSkinEntity>().Exists(skin => skin.SkinId == skinId);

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
