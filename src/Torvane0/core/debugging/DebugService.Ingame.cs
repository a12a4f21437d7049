namespace Torvane0.Core;

public static partial class DebugService
{
    public static MatchingParam Matching { get; } = new();
    public static WolfParam Wolf { get; } = new();
    public static RaceParams Race { get; } = new();
    public static AutoPilotParams AutoPilot { get; } = new();
    public static IngameParams Ingame { get; } = new();
    public static DravikFiveParams DravikFive { get; } = new();
    public static MapGimmickParams MapGimmick { get; } = new();
    public static TreasureParam Treasure { get; } = new();
    public static ExStageParam ExStage { get; } = new();

    public sealed class MatchingParam
    {
        public bool IsMatchRoomPrdUI { get; set; }
    }

    public sealed class WolfParam
    {
        public bool IsShortenedCommandInterval { get; set; }
        public bool IsInfiniteVote { get; set; }
        public bool IsAppearVideoButton { get; set; }
        public bool CanShowRoleInMatchingRoom { get; set; }
    }

    public sealed class RaceParams
    {
        public bool IsAppearVideoButton { get; set; }
        public bool IsVisibleItemUse { get; set; }
        public bool IsAttackItemOnly { get; set; }
        public bool IsVirusOnly { get; set; }
        public RaceVisibleParamType VisibleParamType { get; set; }
        public int ForcedTimeLimit { get; set; }
        public bool IsVisibleCheckPointProgress => VisibleParamType == RaceVisibleParamType.Progress;
        public bool IsVisibleRacePlace => VisibleParamType == RaceVisibleParamType.RacePlace;
    }

    public sealed class AutoPilotParams
    {
        public AutoPilotType Type { get; set; }
        public bool IsGuestOnly { get; set; }
        public float AutoFinishTime { get; set; }
        public int PlayableMembersCount { get; set; }
        public bool IsDisconnectOnMatchRoom { get; set; }
        public bool IsNow => Type != AutoPilotType.None;
    }

    public sealed class IngameParams
    {
        public int ForcedMapId { get; set; }
        public Action? OnDeleteAnnounceLog { get; set; }
        public int TotalPlayerCount { get; set; }
        public float[] BlueAppearTimes { get; set; } = [];
        public bool CanSpeedUpCountDown { get; set; }
        public bool CanSkipTowerInitialDescription { get; set; }
        public bool CanAutoWin { get; set; }
        public bool CanAutoLose { get; set; }
    }

    public sealed class DravikFiveParams
    {
        public bool IsSkipFinalResultToHome { get; set; }
        public bool IsAppearVideoButton { get; set; }
        public bool IsForceSuccess { get; set; }
    }

    public sealed class MapGimmickParams
    {
        public int DefaultBarrierLength { get; set; }
        public int MyBarrierLifeTime { get; set; }
        public bool IsGimmickSpeedUp { get; set; }
        public int GimmickSpeed => IsGimmickSpeedUp ? 10 : 1;
        public bool IsNotTargetedByEnemy { get; set; }
        public bool IsShowEnemyHate { get; set; }
    }

    public sealed class TreasureParam
    {
        public bool IsForceTobrik { get; set; }
        public bool IsForceTobrik2 { get; set; }
        public bool IsForcePresentBox { get; set; }
    }

    public sealed class ExStageParam
    {
        public bool CanSkip { get; set; }
    }
}
