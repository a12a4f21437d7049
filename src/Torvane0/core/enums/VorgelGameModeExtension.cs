/*
 * Answers which ranking a mode scores in, whether it is a race and whether NPCs may join.
 */
namespace Torvane0.Common.Enum;

/// <summary>The fixed traits of each game mode.</summary>
public static partial class VorgelGameModeExtension
{
    /// <summary><see cref="RankingType.End"/> for a mode without a ranking.</summary>
    public static RankingType ToRankingType(this VorgelGameMode mode) => mode switch
    {
        VorgelGameMode.Vs100 or VorgelGameMode.Gati => RankingType.Season,
        VorgelGameMode.DravikFive => RankingType.DravikFive,
        VorgelGameMode.RaceGP => RankingType.RaceGP,
        _ => RankingType.End,
    };

    /// <summary>
    /// Race and RaceGPYosen count as races here although only RaceGP has a ranking.
    /// </summary>
    public static bool IsRace(this VorgelGameMode mode) =>
        mode is VorgelGameMode.Race or VorgelGameMode.RaceGP or VorgelGameMode.RaceGPYosen;

    /// <summary>
    /// Works by exclusion, so Vs100, Weekday, Ex and ExEx pass, and a newly added mode would too.
    /// </summary>
    public static bool CanJoinNpc(this VorgelGameMode mode) =>
        !mode.IsRace() && mode is not (VorgelGameMode.DravikFive or VorgelGameMode.Gati or VorgelGameMode.Wolf);
}
