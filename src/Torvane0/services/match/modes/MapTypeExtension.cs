/*
 * Sorts offline stage types into families. Each type but None is offline only, for which
 * IngameService counts a single player.
 */
namespace Torvane0.Database;

/// <summary>The families of offline stages.</summary>
public static class MapTypeExtension
{
    public static bool IsOfflineOnly(this OfflineMapType type) => type != OfflineMapType.None;

    public static bool IsTower(this OfflineMapType type) => type is OfflineMapType.TowerNormal or OfflineMapType.TowerEx;

    public static bool IsExBoss(this OfflineMapType type) => type is OfflineMapType.ExNormal or OfflineMapType.ExEx;
}
