/*
 * Fills the autopilot page, which chooses how the client plays by itself and under which
 * conditions it joins, starts, wins or disconnects. The choices are kept in
 * DebugService.AutoPilot.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryAutoPilot(MWDebugMenuList menu)
    {
        // The current type is written into the title when the page is built.
        menu.AddCategoryItem($"オートパイロット:{DebugService.AutoPilot.Type}", ListAutoPilots);
        menu.AddSwitch("ゲスト時のみ参加", () => DebugService.AutoPilot.IsGuestOnly);
        menu.AddField("開始後自動勝利時間", () => DebugService.AutoPilot.AutoFinishTime);
        menu.AddField("人数が揃ったら開始する", () => DebugService.AutoPilot.PlayableMembersCount);
        menu.AddSwitch("接続切断", () => DebugService.AutoPilot.IsDisconnectOnMatchRoom);
    }

    private void ListAutoPilots(MWDebugMenuList menu)
    {
        // End marks the limit of the list, so a new type must come before it to be offered.
        foreach (var type in Enum.GetValues<AutoPilotType>().Where(type => type < AutoPilotType.End))
        {
            menu.AddItem($"{type.IsNowCheckString()} {type}", () =>
            {
                DebugService.AutoPilot.Type = type;
                Notify($"{type}に設定しました", CloseMenu);
            });
        }
    }
}
