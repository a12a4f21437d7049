namespace Torvane0.Core;

public static partial class DebugService
{
    public static bool IsBlueKeyTooMuch { get; set; }
    public static bool IsForceDisconnect { get; set; }
    public static bool IsSkipAura { get; set; }
    public static bool IsStopHumans { get; set; }
    public static bool IsDisableCustomPropertySync { get; set; }
    public static bool IsForceOfflineMode { get; set; }
    public static bool IsShowPlayerRankingId { get; set; }
    public static bool IsForceFailImageDownload { get; set; }
    public static bool IsForceGetTreasureSkin { get; set; }
    public static bool IsForceGetVirus { get; set; }
    public static bool IsForceHorror { get; set; }
    public static int CurSkinChangeId { get; set; }
    public static bool IsPrdResource { get; set; }
    public static bool IsBossRewardRareOnly { get; set; }
    public static bool IsBossHandsCross { get; set; }
    public static bool IsBossHandsMoveForward { get; set; }
    public static bool IsBossDamageAreaVisible { get; set; }
    public static bool IsFriendOnlyMatch { get; set; }
    public static bool IsNpcStopSearchRoad { get; set; }
    public static int PhotonSendRate { get; set; }
    public static int RankingScoreInflated { get; set; }
    public static int IsVariateSizeNpcSkin { get; set; }
    public static bool IsContinuousExStage { get; set; }
    public static bool IsContinuousWeekdayExStage { get; set; }
    public static bool IsForceStopBarrier { get; set; }
    public static int FlagBonus { get; set; }
    public static bool IsValidateSkipTeamJoinedInHomeToMatching { get; set; }
    public static bool IsDebugTeamScore { get; set; }
    public static int ForcedRewardedTeamRank { get; set; }
    public static int ForcedRewardedPersonalRank { get; set; }
    public static TeamJob ForcedRewardedTeamJob { get; set; }
    public static double MyTeamScore { get; set; }
    public static double OtherTeamScore { get; set; }
    public static bool IsInvincible { get; set; }
    public static bool IsAIWalk { get; set; }
    public static bool IsWalkThrough { get; set; }
    public static float HumanSpeed { get; set; }
    public static bool IsDisableTowerBossFlower { get; set; }
    public static bool IsDisableTowerBossBall { get; set; }
    public static bool IsDisableTowerBossThunder { get; set; }
    public static bool IsSkinShopIntervalShort { get; set; }
    public static bool IsEnableSkinShopContinuousPurchase { get; set; }
    public static bool IsPetOutOfTerm { get; set; }
    public static bool IsPetDuplicateLvUp { get; set; }
    public static bool IsForcePetWinBonus { get; set; }
    public static bool IsPetWinBonusLvUp { get; set; }
    public static bool IsSkipGameOverWhenNoOtherSurvivors { get; set; }
}
