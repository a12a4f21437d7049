/*
 * Names the ways in which a character can die and gives each a Japanese label through Description.
 * The enum and the switch have to be extended together, since a member without an arm has no
 * label.
 */
namespace Torvane0.Ingame;

/// <summary>How a character died. The numbers travel between clients.</summary>
public enum CauseOfDeath
{
    /// <summary>
    /// Each number follows from the position: Blue is 3 and Burst is 19. Inserting or moving a
    /// member shifts those after it, and clients with different builds would then read different
    /// causes, so new ones belong at the end.
    /// </summary>
    Unknown,
    KillOnDebug,
    BarrierComplete,
    Blue,
    Bullet,
    Thunder,
    FlamePillar,
    Ball,
    Barrier,
    Photon,
    Timeup,
    OnShownWinResult,
    DeadItemAura,
    Death,
    DeathInterval,
    WolfVote,
    WolfSurvive,
    WolfCompleteTasks,
    InExBossKillZone,
    Burst,
}

public static class CauseOfDeathExtension
{
    /// <summary>
    /// A number outside the enum, which a cast can produce, gives null instead of an exception.
    /// </summary>
    public static string? Description(this CauseOfDeath cod) => cod switch
    {
        CauseOfDeath.Unknown => "不明",
        CauseOfDeath.KillOnDebug => "デバッグ自殺",
        CauseOfDeath.BarrierComplete => "青霧完成",
        CauseOfDeath.Blue => "ヴォルゲ",
        CauseOfDeath.Bullet => "拡散弾",
        CauseOfDeath.Thunder => "落雷",
        CauseOfDeath.FlamePillar => "火柱",
        CauseOfDeath.Ball => "ボール",
        CauseOfDeath.Barrier => "青霧",
        CauseOfDeath.Photon => "Photon",
        CauseOfDeath.Timeup => "時間切れ",
        CauseOfDeath.OnShownWinResult => "リザルト表示",
        CauseOfDeath.DeadItemAura => "アイテムオーラ",
        CauseOfDeath.Death => "ダメージ床",
        CauseOfDeath.DeathInterval => "インターバルダメージ床",
        CauseOfDeath.WolfVote => "投票",
        CauseOfDeath.WolfSurvive => "ヴォルゲ生存",
        CauseOfDeath.WolfCompleteTasks => "タスク完了",
        CauseOfDeath.InExBossKillZone => "キルゾーン",
        CauseOfDeath.Burst => "爆発",
        _ => null,
    };
}
