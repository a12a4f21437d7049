/*
 * Names the variants of survival and maps each to its tutorial and button picture; Advent shares
 * both with Normal.
 */
namespace Torvane0.Online;

/// <summary>The variants of the survival mode.</summary>
public enum Vs100Type
{
    Normal,
    Infection,
    Advent,
    KeyFes,
}

public static class Vs100TypeExtension
{
    /// <summary>
    /// Only Normal and Advent add the id to the file name: id 3 gives quest_bt_100_3, while
    /// Infection and KeyFes ignore it.
    /// </summary>
    private const string BannerFolder = ResourcesData.PathTextures + "Home/2022/ui/";

    public static TutorialType ToTutorialType(this Vs100Type type) => type switch
    {
        Vs100Type.Infection => TutorialType.Infection,
        Vs100Type.KeyFes => TutorialType.BlueKey,
        _ => TutorialType.Tutorial,
    };

    /// <summary>The picture on the mode's button.</summary>
    public static string BannerPath(this Vs100Type type, int id) => BannerFolder + type switch
    {
        Vs100Type.Normal or Vs100Type.Advent => $"quest_bt_100_{id}",
        Vs100Type.Infection => "quest_bt_kansen",
        Vs100Type.KeyFes => "quest_bt_aokagi",
        _ => "",
    };
}
