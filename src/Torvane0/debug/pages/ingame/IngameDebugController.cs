/*
 * Runs the debug menu and the frame-rate label of a match. ShowDebugMenu is the way in: it checks
 * that debugging is allowed and the master data are ready, opens the menu and hides the ad banner
 * until the menu closes. SetTopMenu lists the pages, whose contents are in the other partial file.
 * The driver should fill the hooks before the menu is built, since many of them are passed on by
 * value at that time.
 */
namespace Torvane0.Debugging;

/// <summary>The debug menu of a running match. The match's driver fills the hooks.</summary>
[Prefab(PrefabsType.IngameDebug)]
public sealed partial class IngameDebugController : Torvane0BaseDebugController
{
    private Node _frameRate = null!;

    public Action? OnTapAddBlueCB { get; set; }
    public Action? OnTapLeaveRoomCB { get; set; }
    public Action? OnTapWinCB { get; set; }
    public Action? OnTapChangeToBlue { get; set; }
    public Action? OnTapBigFlagPlus { get; set; }
    public Action? OnTapAddTreasure { get; set; }
    public Action? OnTapGetTreasures { get; set; }
    public Action? OnTapGetCheckObjects { get; set; }
    public Action<TreasureSender>? AddItemToMyChara { get; set; }
    public Action? OnTapSuicideCB { get; set; }
    public Action? OnTapSuicideAllCB { get; set; }
    public Action? OnTapReviveCB { get; set; }
    public Action? OnTapCompleteValves { get; set; }
    public Action? OnTapCompleteGatePanels { get; set; }
    public Action<int>? OnSelectMyCharaSkinId { get; set; }
    public Action<int, int>? OnSelectPetSkinId { get; set; }
    public Action? OnTapAddRescueCB { get; set; }
    public Action? OnTapCheckAll { get; set; }
    public Action<int>? OnTapBarrierExpand { get; set; }

    public override void ShowDebugMenu()
    {
        // The top menu reads the current map and several pages list master rows, so nothing opens
        // until the master data are loaded.
        if (!ApplicationExtension.CanShowDebugTools || !MasterDatas.IsInited)
            return;
        // The banner comes back through onClose, so a way of closing the menu that skipped this
        // callback would leave it hidden.
        OpenMenu(onClose: AdService.ShowHeaderBanner);
        AdService.HideHeaderBanner();
    }

    /// <summary>
    /// Keeps the label in a field because OnUpdate switches it; Overlay must therefore have run
    /// before the first update.
    /// </summary>
    protected override Node Overlay() => _frameRate = Outlined(size: Theme.TextSmall)
        .Tinted(Theme.Teal).With(new MWFpsCalculator()).At(Anchor.BottomLeft, 8, 4);

    /// <summary>
    /// Polling the flag lets the FPS switch of the その他 page take effect without any event between
    /// the two.
    /// </summary>
    protected override void OnUpdate() => _frameRate.Active = DebugService.CanShowFPS;

    protected override void SetTopMenu()
    {
        var (menu, map) = (_mwDebugMenu.TopMenuList, IngameService.CurMapEntity);
        menu.AddItem($"マップ情報: {map.MapId}.{map.Title}");
        menu.AddCategoryItem("Photon", SetCategoryPhoton);
        menu.AddCategoryItem("アプリ時刻設定", SetCategoryAppDateTime);
        menu.AddItem("退出", Closing(OnTapLeaveRoomCB));
        menu.AddCategoryItem("プレイヤー", SetCategoryPlayer);
        menu.AddCategoryItem("宝箱", SetCategoryTreasure);
        menu.AddCategoryItem("塔", SetCategoryTowerBoss);
        menu.AddCategoryItem("ドラヴィクV", SetCategoryDravikFive);
        // Decided when the menu is built, from the game mode at that time.
        if (IngameService.CurrentGameMode.IsRace())
            menu.AddCategoryItem("レース", SetCategoryRace);
        menu.AddCategoryItem("その他", SetCategoryOthers);
        menu.AddCategoryItem("スキン変更", page =>
        {
            // An id below 1 picks a null delegate, so the call does nothing: 0 is ignored, while
            // 12 reaches the driver's hook. The handler is set before the list is drawn and
            // replaces whatever the shared field held.
            _onRefreshSkinList = skinId => (skinId >= 1 ? OnSelectMyCharaSkinId : null)?.Invoke(skinId);
            RefreshSkinListMenu(page);
        });
        menu.AddCategoryItem("ペット変更", page =>
        {
            // Here the hook is copied as the page opens and gets its two numbers without any range
            // check.
            _onRefreshPetList = OnSelectPetSkinId;
            RefreshPetListMenu(page);
        });
        var mapChange = menu.AddCategoryItem("マップ変更(オフラインのみ)", SetCategoryMapChange);
        // The map page reloads the match scene, so the item is blocked while online. The state is
        // read once, when the menu is built.
        mapChange.Button!.Interactable = Multiplayer.IsOffline;
        // Fades the blocked item to 40 % so that it also looks disabled.
        mapChange.With(new CanvasGroup { Alpha = Multiplayer.IsOffline ? 1 : 0.4f });
    }
}
