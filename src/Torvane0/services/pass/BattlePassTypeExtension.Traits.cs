/*
 * Chooses by pass type how a pass is priced, named and coloured; an undefined type gets the Normal
 * price id, colours and footer option, but an empty name.
 */
namespace Torvane0.Database.Service;

// How each pass is priced, named and shown.
partial class BattlePassTypeExtension
{
    /// <summary>
    /// Serves as both the theme colour and the dark theme colour of Wolf, so a change here alters
    /// both.
    /// </summary>
    private static readonly Color WolfColor = Color.FromBytes(174, 0, 255);

    public static int GetPassPriceId(this BattlePassType type) => type switch
    {
        BattlePassType.Wolf => 4,
        BattlePassType.Attack => 7,
        _ => 1,
    };

    public static string GetPassName(this BattlePassType type) => type switch
    {
        BattlePassType.Normal => MasterDatas.GetWord("battle_pass_name", "プレミア青パス"),
        BattlePassType.Wolf => "プレミアムウルフパス",
        BattlePassType.Attack => "プレミアム進撃パス",
        _ => "",
    };

    /// <summary>
    /// A null or empty date at either end fails the pattern, so the conversion only receives two
    /// filled texts.
    /// </summary>
    public static string TermText(this BattlePassType type) =>
        type.GetCurrentPassData() is { StartDate.Length: > 0, EndDate.Length: > 0 } term
            ? MWUtil.Time.ConvertDateToString(term.StartDate, term.EndDate, TimeFormatType.Full)
            : "";

    /// <summary>
    /// Attack has no colour of its own and shares the yellow of Normal, here and in the dark
    /// variant.
    /// </summary>
    public static Color ThemeColor(this BattlePassType type) => type == BattlePassType.Wolf ? WolfColor : Color.FromBytes(255, 248, 57);

    public static Color ThemeDarkColor(this BattlePassType type) => type == BattlePassType.Wolf ? WolfColor : Color.FromBytes(202, 177, 16);

    public static OutgameCommonFooterOptionUIType ToOutgameCommonFooterOptionUIType(this BattlePassType type) => type switch
    {
        BattlePassType.Attack => OutgameCommonFooterOptionUIType.BattlePassAttack,
        BattlePassType.Wolf => OutgameCommonFooterOptionUIType.BattlePassWolf,
        _ => OutgameCommonFooterOptionUIType.BattlePassNormal,
    };
}
