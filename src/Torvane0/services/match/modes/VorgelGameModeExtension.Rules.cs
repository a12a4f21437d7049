using static Torvane0.Common.Enum.VorgelGameMode;

namespace Torvane0.Common.Enum;

partial class VorgelGameModeExtension
{
    private static readonly string[] Titles =
        ["サバイバル", "ドラヴィクV", "レース", "ガチバトル", "財宝ステージ", "裏ステージ", "裏裏ステージ", "GPレース", "GP予選", "ヴォルゲ人狼"];

    public static bool IsNow(this VorgelGameMode mode) => mode == IngameService.CurrentGameMode;

    public static string? Title(this VorgelGameMode mode) => Titles.ElementAtOrDefault((int)mode);

    /// <summary>Follows the winner's name on the spectator's end panel.</summary>
    public static string GetFinishText(this VorgelGameMode mode) => mode switch
    {
        Gati => "がガチドラヴィク",
        Wolf => "陣営が勝利",
        _ => "がドラヴィク達成",
    };

    public static ConsecutiveWinGameMode ToConsecutiveWinGameMode(this VorgelGameMode mode) => mode switch
    {
        Vs100 => ConsecutiveWinGameMode.Survival,
        Gati => ConsecutiveWinGameMode.Gati,
        _ => ConsecutiveWinGameMode.End,
    };

    public static EmotionWordUseCaseType ToEmotionWordUseCaseType(this VorgelGameMode mode) => mode switch
    {
        DravikFive => EmotionWordUseCaseType.ForV,
        Wolf => EmotionWordUseCaseType.ForWolf,
        _ => EmotionWordUseCaseType.For100,
    };

    public static bool IsOnlineOnly(this VorgelGameMode mode) => mode.IsRace() || mode is DravikFive or Gati or Wolf;

    /// <summary>Matching joins a room at once, with no choice to make first.</summary>
    public static bool HasSingleRule(this VorgelGameMode mode) => mode.IsRace() || mode is Vs100 or DravikFive or Wolf;

    /// <summary>Characters change between the human and the monster side during the match.</summary>
    public static bool WithChangeBlue(this VorgelGameMode mode) => mode.IsRace() || mode is Gati or Wolf;

    public static bool IsNoBlueBgm(this VorgelGameMode mode) => mode is Gati;

    /// <summary>Results count toward the season's total score.</summary>
    public static bool IsInTotal(this VorgelGameMode mode) => mode is Vs100 or DravikFive or Gati;

    /// <summary>Easier games may be arranged for beginners.</summary>
    public static bool CanEntertain(this VorgelGameMode mode) => mode is Vs100 or Gati or Weekday or Ex or ExEx;

    public static bool CanShowMatchBanner(this VorgelGameMode mode) => mode.IsRace() || mode is Vs100 or DravikFive or Gati or Wolf;

    public static bool CanShowWinnerPopupInWatchMode(this VorgelGameMode mode) => mode is Vs100 or Gati or Weekday or Ex or ExEx or Wolf;

    public static bool IsSkipSendRanking(this VorgelGameMode mode) => mode is Race or RaceGPYosen or Wolf;
}
