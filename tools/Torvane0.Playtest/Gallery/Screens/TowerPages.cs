/*
 * Shows the tower screens and popups with made-up player data. The screen pages go through the
 * private Show, which prepares the player and the selected tower before UiPages loads the out-game
 * scene. The popup pages open their popup directly.
 */
namespace Torvane0.Playtest;

/// <summary>The tower list, each tower's column and the popups on the way in.</summary>
internal static class TowerPages
{
    [Gallery("towers/PopupTowerHowTo")]
    public static void HowTo(ScriptRun run) => PopupTowerHowTo.Show(PopupTowerHowToType.Tower);

    [Gallery("towers/select")]
    public static void Select(ScriptRun run) => Show(OutgameScreenType.TowerSelect, 1);

    [Gallery("towers/Tower")]
    public static void Tower(ScriptRun run) => Show(OutgameScreenType.Tower, 1);

    [Gallery("towers/Ruin")]
    public static void Ruin(ScriptRun run) => Show(OutgameScreenType.Tower, 2);

    [Gallery("towers/Fortress")]
    public static void Fortress(ScriptRun run) => Show(OutgameScreenType.Tower, 3);

    [Gallery("towers/Cave")]
    public static void Cave(ScriptRun run) => Show(OutgameScreenType.Tower, 4);

    [Gallery("towers/Temple")]
    public static void Temple(ScriptRun run) => Show(OutgameScreenType.Tower, 5);

    [Gallery("towers/Hell")]
    public static void Hell(ScriptRun run) => Show(OutgameScreenType.Tower, 6);

    [Gallery("towers/PopupTowerChoice2")]
    public static void Express(ScriptRun run)
    {
        // The ticket purchase, stamped with the current time, is recorded first so that it is
        // already in the player's data when the popup is set up.
        PlayerDatas.List<PlayerExpressTowerTicketHistoryEntity>().Add(new() { PurchasedAt = (int)MWUtil.Time.GetNow() });
        BasePopup.Open<PopupTowerChoice2>()!.Init(3, isCleard: true, null);
    }

    [Gallery("towers/PopupTowerDailyChoice")]
    public static void Daily(ScriptRun run) => PopupTowerDailyChoice.Show()!.Init(isCleard: false, null);

    /// <summary>
    /// The tower has to be selected before ClearToFloor uses it, and the scene loads last so that
    /// it starts with this data in place.
    /// </summary>
    private static void Show(OutgameScreenType screen, int towerId)
    {
        PlayerDatas.PlayerEntity.Exp = 1000;
        TowerService.SelectedTower = TowerService.GetTower(towerId);
        TowerService.ClearToFloor(TowerService.SelectedTower, 2);
        UiPages.Show(screen);
    }
}
