/*
 * Answers questions about the current match by asking the services afresh on each access. Nothing
 * is cached here, so two reads may differ. Whatever concerns the player's character goes through
 * Me, which in turn goes through Field; when either is missing, the counts fall to 0 and the flags
 * to false, so callers need no null check for those.
 */
namespace Torvane0.Ingame;

/// <summary>The match that is running, or has just ended. The running mini-game has no field and no character.</summary>
public static class ThisMatch
{
    public static VorgelGameMode Mode => IngameService.CurrentGameMode;
    public static OfflineMapType MapType => IngameService.CurOfflineMapType;

    public static bool IsOfflineOnly => MapType.IsOfflineOnly();
    public static bool IsTower => MapType.IsTower();
    public static bool IsBoss => MapType.IsExBoss();
    public static bool IsWeekday => MapType == OfflineMapType.Weekday;
    public static bool IsRun => RunGameService.IsNow;
    public static bool IsRace => Mode.IsRace();
    public static bool IsSurvival => Mode == VorgelGameMode.Vs100;
    public static bool IsFive => Mode == VorgelGameMode.DravikFive;
    public static bool IsGati => Mode == VorgelGameMode.Gati;
    public static bool IsWolf => Mode == VorgelGameMode.Wolf;

    public static GridController? Field => GridController.Instance.IfAlive();

    /// <summary>The player's own character, once it is on the field.</summary>
    public static PlayerChara? Me => Field?.MyChara.IfAlive();
    public static int KillCount => Me?.KillCount ?? 0;
    /// <summary>
    /// The pattern also fails on null, which makes the answer a plain false when there is no
    /// character.
    /// </summary>
    public static bool IsInfected => Me is { IsInfection: true };
    public static bool IsOnWolfSide => Me is { TeamOfWolf: TeamOfWolf.Wolf };

    public static PlayerRaceEntity RaceStanding => RaceService.GetPlayerData(RaceService.SpecialEventId(SpecialEventType.Race));
    public static PlayerRaceEntity GrandPrixStanding => RaceService.GetPlayerData(RaceGPService.SpecialEventId());

    /// <summary>
    /// A missing character and a task without progress both read as 0.
    /// </summary>
    public static int Tally(TaskChallenge task) => Me?.GetResultChallenge(task) ?? 0;
}
