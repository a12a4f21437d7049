/*
 * Keeps each rank band's icon suffix and title together in one switch, from which the icon path,
 * title and name plate text are built.
 */
namespace Torvane0.Common.Enum;

/// <summary>Icons and names of the five-player escape's rank bands.</summary>
public static class RankTypeDravikFiveExt
{
    /// <summary>
    /// Gold gives a path ending in "DrevikFive_gold".
    /// </summary>
    public static string IconPath(this RankTypeDravikFive type) =>
        $"{ResourcesData.PathTextures}Home/DravikFive/DrevikFive_{Of(type).Icon}";

    public static string Title(this RankTypeDravikFive type) => Of(type).Title;

    public static string NameOfPlate(this RankTypeDravikFive type) => type.Title() + "ネームプレート";

    /// <summary>
    /// Normal and undefined values share the default pair.
    /// </summary>
    private static (string Icon, string Title) Of(RankTypeDravikFive type) => type switch
    {
        RankTypeDravikFive.Rainbow => ("rainbow", "レインボー"),
        RankTypeDravikFive.Gold => ("gold", "ゴールド"),
        RankTypeDravikFive.Silver => ("silver", "シルバー"),
        _ => ("normal", "ノーマル"),
    };
}
