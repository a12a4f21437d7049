/*
 * Gives the numbers that differ by game mode: player limits, the bonus for a result video and the
 * cell sizes of the lobby's player list. Limits and most bonuses are read from master parameters,
 * with the number in the call as default, while the layout is fixed here.
 */
using static Torvane0.Common.Enum.VorgelGameMode;

namespace Torvane0.Common.Enum;

partial class VorgelGameModeExtension
{
    private const int SurvivalPlayers = 100;
    private const int QualifierPlayers = 2;
    private const int MatchRoomCellHeight = 106;

    /// <summary>Everyone on the field, computer players included.</summary>
    public static int MaxPlayers(this VorgelGameMode mode) =>
        mode == Vs100 || InfectionService.CanPlayInfection() ? SurvivalPlayers : mode.MaxHumanPlayers();

    /// <summary>
    /// The qualifier never exceeds the race limit: a race limit of 5 gives 2, one of 1 gives 1.
    /// Vs100 takes the last arm, where infection picks the parameter. The cast drops fractions.
    /// </summary>
    public static int MaxHumanPlayers(this VorgelGameMode mode) => (int)(mode switch
    {
        DravikFive => MasterDatas.GetParam("max_player_count_dravik_five", 5),
        Race or RaceGP => MasterDatas.GetParam("max_player_count_race", 5),
        RaceGPYosen => Math.Min(QualifierPlayers, Race.MaxHumanPlayers()),
        Gati => MasterDatas.GetParam("max_player_count_gati", 10),
        Wolf => MasterDatas.GetParam("wolf_max_player_count", 5),
        _ => MasterDatas.GetParam(InfectionService.CanPlayInfection() ? "max_player_count_infection" : "max_player_count", 10),
    });

    /// <summary>
    /// The run game is tested first, so it overrides the bonus of whatever mode is set.
    /// </summary>
    public static int ResultVideoBonusRate(this VorgelGameMode mode) => (int)(mode switch
    {
        _ when RunGameService.IsNow => MasterDatas.GetParam("run_video_bonus", 2),
        DravikFive => MasterDatas.GetParam("dravik_five_video_bonus", 10),
        Race or RaceGP => MasterDatas.GetParam("race_video_bonus", 3),
        RaceGPYosen => MasterDatas.GetParam("yosen_gp_ticket_video", 6),
        Wolf => MasterDatas.GetParam("wolf_result_video", 3),
        _ => MasterDatas.GetCurMovieAdCoinBonusRate(MovieAdPlace.Result),
    });

    /// <summary>The columns of the lobby's player list.</summary>
    public static int MatchRoomConstraintCount(this VorgelGameMode mode) => mode == Vs100 ? 2 : 1;

    public static Vector2 MatchRoomCellSize(this VorgelGameMode mode) => new(MatchRoomCellWidth(mode), MatchRoomCellHeight);

    /// <summary>
    /// Race is not grouped with RaceGP here and takes the default 280.
    /// </summary>
    private static int MatchRoomCellWidth(VorgelGameMode mode) => mode switch
    {
        DravikFive or RaceGPYosen => 392,
        Gati => 520,
        RaceGP => 500,
        _ => 280,
    };
}
