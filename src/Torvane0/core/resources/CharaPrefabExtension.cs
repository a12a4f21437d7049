namespace Torvane0.Common.Enum;

/// <summary>Template paths of characters. Online and offline play share their templates.</summary>
public static class CharaPrefabExtension
{
    public static string ObtainPath(int id, bool isOffline = false) => $"{DirectoryType.Prefabs}/Ingame/chara_sd/chara_{id:00}";

    public static string ObtainPathOffline(int id) => ObtainPath(id, isOffline: true);
}
