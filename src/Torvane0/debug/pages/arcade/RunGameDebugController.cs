/*
 * Fills the top menu with a row for leaving the room and the switches of the running game. The
 * switches are in a public static method, so that another menu can offer the same rows.
 */
namespace Torvane0.Debugging;

/// <summary>The debug menu of the running game.</summary>
public sealed class RunGameDebugController : BaseDebugController
{
    public static void AddSwitches(MWDebugMenuList menu)
    {
        menu.AddSwitch("無限ジャンプ", () => DebugService.Run.CanJumpInfinite);
        menu.AddSwitch("スピード2倍", () => DebugService.Run.CanSpeedUp);
        menu.AddSwitch("演出スキップ", () => DebugService.Run.CanSkipStartCountDown);
        menu.AddSwitch("無敵", () => DebugService.Run.IsInvincible);
        menu.AddSwitch("直進壁抜け", () => DebugService.Run.IsWallThrough);
        AddResult(menu, "スタート後即勝利", RunResultType.Win);
        AddResult(menu, "スタート後即敗北", RunResultType.Lose);
    }

    protected override void SetTopMenu()
    {
        var menu = _mwDebugMenu.TopMenuList;
        // Closing runs the leave call first and closes the menu straight after, without waiting
        // for the leaving to finish.
        menu.AddItem("退出", Closing(() => IngameCharaService.OnTapLeaveRoom(withoutInterstitial: false).Forget()));
        AddSwitches(menu);
    }

    /// <summary>
    /// Both result rows write the same value, so the last tap decides: Win on and then Lose on
    /// leaves Lose. Turning a row off sets None.
    /// </summary>
    private static void AddResult(MWDebugMenuList menu, string title, RunResultType result) => menu.AddToggleItem(
        title, DebugService.Run.ResultOnLaunch == result, isOn => DebugService.Run.ResultOnLaunch = isOn ? result : RunResultType.None);
}
