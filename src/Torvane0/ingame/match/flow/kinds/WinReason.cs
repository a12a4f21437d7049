/*
 * Names the reasons for a win and gives each a Japanese label through Description. In the wolf
 * mode the reason is sent to the other clients as a number.
 */
namespace Torvane0.Ingame;

/// <summary>Why a match was won.</summary>
public enum WinReason
{
    /// <summary>
    /// Positions set the numbers, such as 3 for WolfAllDead and 11 for WolfSurvive, so new members
    /// belong at the end.
    /// </summary>
    None,
    InfectionWin,
    Gati,
    WolfAllDead,
    WolfCompleteTasks,
    WeekdayComplete,
    DeadButNoOtherOne,
    LastSurvivor,
    Debug,
    GoalGate,
    GoalTile,
    WolfSurvive,
}

public static class WinReasonExtension
{
    /// <summary>
    /// A number outside the enum gives null.
    /// </summary>
    public static string? Description(this WinReason cod) => cod switch
    {
        WinReason.None => "勝因不明",
        WinReason.InfectionWin => "感染完了",
        WinReason.Gati => "ガチ勝利",
        WinReason.WolfAllDead => "ヴォルゲ全滅",
        WinReason.WolfCompleteTasks => "タスク完遂",
        WinReason.WeekdayComplete => "宝探し完了",
        WinReason.DeadButNoOtherOne => "最後の一人",
        WinReason.LastSurvivor => "生存",
        WinReason.Debug => "デバッグ",
        WinReason.GoalGate => "ゲート脱出",
        WinReason.GoalTile => "ゴール到達",
        WinReason.WolfSurvive => "ヴォルゲ生存",
        _ => null,
    };
}
