/*
 * Holds shared display texts as constants, some of them with line breaks, colour tags or numbered
 * placeholders that must survive an edit.
 */
namespace Torvane0.Core;

/// <summary>Fixed texts that many screens share.</summary>
public static class GlobalWord
{
    public const string CommonErrorTitle = "エラー";
    public const string ServerErrorTitleDefault = "通信エラー";
    public const string ServerErrorDescriptionDefault = "時間をおいてからもう一度やり直してください";
    public const string ForceUpdateWord = "新しいバージョンがあります。\nストアから最新版に\nアップデートしてください。";
    public const string FailNetworkConnectWord = "通信に失敗しました。 \n通信状況の良いところでお試しください。";
    public const string MaintenanceTitle = "メンテナンス";
    public const string MaintenanceContent = "ただいまメンテナンス中です。\n時間をおいてから再度お試しください。";
    public const string OK = "OK";
    public const string Cancel = "キャンセル";
    public const string Close = "閉じる";
    /// <summary>
    /// {0} takes the level through string formatting.
    /// </summary>
    public const string GatiBattleReleaseLevelText = "Lv.{0}で解放";
    /// <summary>
    /// Needs two arguments in this order; the second appears in yellow where rich text is on.
    /// </summary>
    public const string GatiBattlePartyCellDescriptionText = "{0}  <color=yellow>{1}</color>に変身可能";
    public const string GatiBattlePartyCellWarningText = "<color=red>未所持スキンが含まれるため選択不可</color>";
}
