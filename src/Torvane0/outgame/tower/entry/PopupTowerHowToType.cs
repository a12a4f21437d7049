/*
 * Names the kinds of ticket and maps each to the title, picture and advice that PopupTowerHowTo
 * shows.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The tickets that <see cref="PopupTowerHowTo"/> explains.</summary>
public enum PopupTowerHowToType { Tower, TowerDaily, Run, AllOutWar }

public static class PopupTowerHowToTypeExt
{
    /// <summary>
    /// The suffix joins the result of the whole switch, so TowerDaily gives 曜日チケをゲットしよう.
    /// </summary>
    public static string Title(this PopupTowerHowToType type) => type switch
    {
        PopupTowerHowToType.Tower => RewardSentenceUtil.Title(RewardType.TowerTicket),
        PopupTowerHowToType.TowerDaily => "曜日チケ",
        PopupTowerHowToType.Run => RewardSentenceUtil.Title(RewardType.RunTicket),
        _ => RewardSentenceUtil.Title(RewardType.AllOutWarTicket),
    } + "をゲットしよう";

    public static string ImagePath(this PopupTowerHowToType type) => type switch
    {
        PopupTowerHowToType.Tower => "Textures/Outgame/Tower/BlueTowernoneticket",
        PopupTowerHowToType.TowerDaily => "Textures/Outgame/TowerDaily/TowerDailyTicket",
        PopupTowerHowToType.Run => "Textures/Outgame/Run/run-no-ticket",
        _ => "Textures/Attack/attack-no-ticket",
    };

    /// <summary>
    /// The last arm serves TowerDaily here but AllOutWar in Title and ImagePath, so a new member
    /// without its own arms would get the advice of one ticket under the title of another.
    /// </summary>
    public static string Advice(this PopupTowerHowToType type) => type switch
    {
        PopupTowerHowToType.Tower => "塔のふもとの宝さがしや、\nサバイバルの宝箱から見つかります",
        PopupTowerHowToType.Run => "ランの宝さがしやショップ、\nヴォルゲジャンプの報酬で手に入ります",
        PopupTowerHowToType.AllOutWar => "総力戦やミッション、\n進撃パスの報酬で手に入ります",
        _ => "宝さがしの宝箱から見つかります",
    };
}
