/*
 * Fills the pages for three battle modes: role display for Wolf, the chosen party skins for Gati,
 * and the time attack streak with its popups for DravikFive.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryWolf(MWDebugMenuList menu) =>
        menu.AddSwitch("マッチング画面でロール表示", () => DebugService.Wolf.CanShowRoleInMatchingRoom);

    private static void SetCategoryGati(MWDebugMenuList menu)
    {
        // The three skin slots are read once, when the page is built, and shown as one line that
        // does nothing on a tap.
        var party = PlayerDatas.GatiBattlePartyEntity;
        int[] skinIds = [party.PlayerSkinId1, party.PlayerSkinId2, party.PlayerSkinId3];
        menu.AddItem($"設定済みスキン[{string.Join(',', skinIds.Select(id => SkinService.GetSkin(id).Name))}]");
    }

    private void SetCategoryDravikFive(MWDebugMenuList menu)
    {
        menu.AddEditableItem("ドラヴィクVTA達成回数(制限時間2h固定", Player.ContinuousDravikFiveCount, 1, 0, LongestStreak, count =>
        {
            Player.ContinuousDravikFiveCount = count;
            // A new count also gets a new deadline, counted from now with a limit of 2, the two
            // hours named in the title. Both are set before the one save.
            Player.NextDravikFiveTimeLimitAt = (long)NowSeconds + SpinService.GetNextLimitForVto(2);
            Save<PlayerEntity>();
        });
        menu.AddItem("ドラヴィクVTA 期限切れ", () =>
        {
            // A deadline of 0 lies before any present time, so the streak's time has run out.
            Player.NextDravikFiveTimeLimitAt = 0;
            SavePlayer("更新しました");
        });
        menu.AddItem("V連勝ポップ表示", Closing(() => BasePopup.Open<PopupTimeAttackStart>()));
        menu.AddItem("ルーレット表示", Closing(() => BasePopup.Open<PopupTimeSpin>()));
    }
}
