namespace Torvane0.Core;

public static partial class DebugService
{
    public static SkinParam Skin { get; } = new();
    public static BlueBallParams Ball { get; } = new();
    public static GachaParams Gacha { get; } = new();
    public static AttackParam Attack { get; } = new();
    public static ChallengeParam Challenge { get; } = new();
    public static QuizParam Quiz { get; } = new();
    public static ScratchParam Scratch { get; } = new();

    public sealed class SkinParam
    {
        public bool CanShowColab { get; set; }
        public bool CanHideCantUseGatiBlue { get; set; }
    }

    public sealed class BlueBallParams
    {
        public bool IsInfinite { get; set; }
    }

    public sealed class GachaParams
    {
        public bool IsRateUpSsr { get; set; }
        public int OverwrittenDrawCount { get; set; }
        public bool CanPlayEffectQuarrowind { get; set; }
        public GachaHighLow GachaHighLow { get; } = new();
    }

    public sealed class GachaHighLow
    {
        public bool CanSkip { get; set; }
        public bool Is1Only { get; set; }
    }

    public sealed class AttackParam
    {
        public bool IsAlwaysBossStage { get; set; }
        public bool CanShowTotalAttackPowerDetail { get; set; }
        public bool CanShowDropCoinAmount { get; set; }
        public bool CanShowMaskTutorial { get; set; }
        public bool CanShowEnemyInfoWindow { get; set; }
        public bool CanEnhanceSpeedy { get; set; }
        public bool CanLogCriticalDetail { get; set; }
        public bool CanShowCriticalDamageDetail { get; set; }
        public bool BlockMyDamage { get; set; }
        public bool Percent100AttackDamage { get; set; }
        public bool Percent5AttackDamage { get; set; }
        public bool CanTimeUpSpeedy { get; set; }
        public bool CanSkipAllOutWarCutins { get; set; }
        public bool CanShowSpritePartyMember { get; set; }
    }

    public sealed class ChallengeParam
    {
        public bool CanShowTaskType { get; set; }
        public bool CanShowHidden { get; set; }
        public bool CanShowDebugPlus { get; set; }
        public bool IsForcedAutoTitle { get; set; }
    }

    public sealed class QuizParam
    {
        public bool CanShowCorrectAnswerMarker { get; set; }
        public bool CanTouchQuestionCell { get; set; }
    }

    public sealed class ScratchParam
    {
        public bool IsOnlyRealPresent { get; set; }
    }

    public static class Common
    {
        public static bool InvisibleIngameDebugMenu { get; set; }
        public static bool InvisibleOutgameDebugMenu { get; set; }
    }

    public static class Jyanken
    {
        public static bool IsAlwaysRock { get; set; }
    }

    public static class Run
    {
        public static int ForcedMapId { get; set; }
        public static RunResultType ResultOnLaunch { get; set; }
        public static bool IsInvincible { get; set; }
        public static bool IsWallThrough { get; set; }
        public static bool CanSkipStartCountDown { get; set; }
        public static bool CanJumpInfinite { get; set; }
        public static bool CanSpeedUp { get; set; }
    }

    public static class Jump
    {
        public static bool CanScoreUp { get; set; }
    }
}
