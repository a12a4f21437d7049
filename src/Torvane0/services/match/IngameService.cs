namespace Torvane0.Database.Service;

/// <summary>The game being prepared or played: its mode, map, clock and outcome.</summary>
public static partial class IngameService
{
    private const int PracticePlayerCount = 4;
    private const int SurvivalPlayerCount = 100;

    public static VorgelGameMode CurrentGameMode { get; private set; }
    public static OfflineMapType CurOfflineMapType { get; set; }
    public static ExStageType CurExStageTypeReady { get; set; }
    public static AuraType AuraType { get; set; }

    public static bool IsDotMode { get; set; }
    public static bool IsPamperModeNow { get; set; }
    public static bool HasStartedCountDown { get; set; }
    public static bool HasCompletedCountDown { get; set; }
    public static bool HasMetOfficialUser { get; set; }
    public static bool IsResultWin { get; set; }
    public static bool IsResultLose { get; set; }

    /// <summary>Flips every frame, so that half of the other characters are checked at a time.</summary>
    public static bool IsCheckStatusFrontHalf { get; set; }

    /// <summary>The sync passes left in which player ids are sent again.</summary>
    public static int IntervalSyncPlayerId { get; set; }

    /// <summary>The room to rejoin after "play again"; empty for none.</summary>
    public static string RegameRoomId { get; set; } = "";

    public static VorgelGameMode RegameGameMode { get; set; }

    public static bool IsResultShown => IsResultWin || IsResultLose;

    public static bool IsOrdinarySurvival => CurrentGameMode == VorgelGameMode.Vs100 && CurOfflineMapType == OfflineMapType.None;

    public static bool IsEnablePresentBoxAppeard => IsOrdinarySurvival;

    public static bool IsEntertainNow =>
        CurrentGameMode == VorgelGameMode.Vs100 && MasterDatas.GetLevelUpEntity().id < MasterDatas.GetParam("lv_pamper", 3);

    public static BgmType CurrentBgmType => CurrentGameMode switch
    {
        _ when IsDotMode => BgmType.Bit8,
        var mode when mode.IsRace() => BgmType.Race,
        _ when CurOfflineMapType.IsTower() => TowerBgmType(),
        VorgelGameMode.DravikFive => BgmType.DravikFive,
        VorgelGameMode.Gati => BgmType.Gati,
        VorgelGameMode.Wolf => BgmType.Wolf,
        _ => BgmType.Main,
    };

    public static void SetGameMode(VorgelGameMode mode)
    {
        EventGameService.SetupEventIdOneGameNow(mode);
        CurrentGameMode = mode;
    }

    /// <summary>Clears what belongs to one game; the mode and map chosen for it stay.</summary>
    public static void Init()
    {
        IsDotMode = false;
        HasCompletedCountDown = false;
        IsPamperModeNow = false;
        GameStartedAt = 0;
        IsResultWin = false;
        IsResultLose = false;
        HasMetOfficialUser = false;
    }

    /// <summary>The infected host of an infection game comes on top of the hundred.</summary>
    public static int GetCurrentTotalPlayerCount(bool isInfectionGame)
    {
        if (CurOfflineMapType.IsOfflineOnly())
            return 1;

        var humans = DebugService.Ingame.TotalPlayerCount is > 0 and var forced ? forced : SurvivalPlayerCount;
        return MWResourceCommon.ShouldDownloadOnTop() ? PracticePlayerCount : humans + (isInfectionGame ? 1 : 0);
    }

    /// <summary>Whether events allow it was the host's to say, by his own clock: a guest may live in another zone.</summary>
    public static bool IsInfectionGame() =>
        MWResourceCommon.DownloadCompleted && IsOrdinarySurvival && PhotonNetworkExtension.IsMasterClientHasVirus();

    private static BgmType TowerBgmType()
    {
        if (TowerService.IsQuizTower)
            return BgmType.Quiz;

        if (TowerService.TowerType != TowerType.Normal || TowerService.GetNowTowerCurrentFloor().BgmName is not { Length: > 0 } name)
            return BgmType.Tower;

        return Enum.TryParse(name, out BgmType named) && Enum.IsDefined(named) ? named : BgmType.Main;
    }
}
