/*
 * Holds path prefixes as compile-time constants, to which callers append a file name. The folders
 * end in a slash, so the name follows directly. Many are composed from PathTextures or AttackPath,
 * so changing one of those moves the folders below it, while PopupPath spells out its whole path
 * and must be changed by itself.
 */
namespace Torvane0.Common.Enum;

/// <summary>The resource folders that screens combine with file names.</summary>
public static class ResourcesData
{
    public const string PathTextures = "Textures/";
    public const string PopupPath = "Prefabs/Outgame/Popup/";
    public const string StastusIconPath = PathTextures + "Ingame/UserIcon/";
    public const string TreasureItemPath = PathTextures + "TreasureItem/";
    public const string Movie = "Animation/";
    public const string CharaThumbnailPath = PathTextures + "chara_sd_thumb/";
    public const string CharaSpriteSheetPath = PathTextures + "chara_sd_sprite/";
    public const string PetThumbnailPath = PathTextures + "pet_sd_thumb/";
    public const string PetSpriteSheetPath = PathTextures + "pet_sd_sprite/";
    public const string BlueThumbnailPath = PathTextures + "enemy_thumb/";
    public const string BlueSpriteSheetPath = PathTextures + "enemy_sprite/";
    public const string BannerPath = PathTextures + "Banner/";
    public const string InformationPath = PathTextures + "Information/";
    public const string AttackPath = "Prefabs/Attack/";
    public const string AttackPartyPath = AttackPath + "AttackParty/";
    public const string OutgameTowerPath = PathTextures + "Outgame/Tower/";
    public const string GimmickPath = PathTextures + "Gimmick/";

    /// <summary>A sound key, not a folder.</summary>
    public const string SeCameraShere = "common_camera";

    /// <summary>
    /// Pads the id to four digits: ZurezovBanner with 7 gives
    /// "Textures/Banner/Zurezov/ZurezovBanner0007", and longer ids keep all their digits.
    /// </summary>
    public static string GetZurezovBannerPath(ZurezovBannerType type, int id) => $"{BannerPath}Zurezov/{type}{id:0000}";
}
