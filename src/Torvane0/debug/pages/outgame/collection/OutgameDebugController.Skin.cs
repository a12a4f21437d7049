/*
 * Debug page for skins: owning them, browsing them by group, logging the unlocked ones and
 * retiming the scheduled skin changes. The list of owned skins redraws itself through the shared
 * _onRefreshSkinList handler.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategorySkin(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("所持スキン", ListOwnedSkins);
        menu.AddCategoryItem("スキングループ", ListSkinGroups);
        menu.AddSwitch("ドットスキンホームバッジ既読", () => Player.HasShownDotSkinChange);
        menu.AddField("設定スキンID強制書き換えチート", () => Player.SkinId);
        menu.AddField("降臨用スキン強制切替ID", () => DebugService.CurSkinChangeId);
        menu.AddItem("マスタ開放されているスキン名一覧出力", LogUnlockedSkins);
        menu.AddItem("45秒間2018AF強制スキン切り替え発火", RetimeSkinChanges);
        menu.AddCategoryItem("ガチ編成向けスキン付与", "変身するヴォルゲIDを選択", ListMonsterOrders);
        menu.AddSwitch("スキン一覧のコラボスキンフィルタ表示", () => DebugService.Skin.CanShowColab);
    }

    private void ListOwnedSkins(MWDebugMenuList menu)
    {
        // The handler is in place before the list is first drawn. An id below 1 adds nothing and
        // saves the None result; in either case the page is then cleared and drawn again to show
        // the present state.
        _onRefreshSkinList = id =>
        {
            (id >= 1 ? SkinService.AddPlayerSkin(id) : ResultAddPlayerSkin.None).Save();
            menu.ClearScroll();
            RefreshSkinListMenu(menu);
        };
        RefreshSkinListMenu(menu);
    }

    private static void ListSkinGroups(MWDebugMenuList menu)
    {
        // A skin with several groups appears under each of them, and locked skins are left out.
        var groups = from skin in MasterDatas.SkinList
                     where MasterDatas.IsUnlock(skin)
                     from name in skin.Groups
                     group skin by name;
        foreach (var skins in groups)
            menu.AddCategoryItem(skins.Key, skins.Key, page => skins.ToList().ForEach(skin => page.AddItem(skin.Name)));
    }

    /// <summary>
    /// Joins the names into one string first, so that the whole list is a single log entry.
    /// </summary>
    private static void LogUnlockedSkins() => Log.Info(string.Concat(MasterDatas.SkinList.Select((skin, index) =>
        MasterDatas.IsUnlock(skin) ? $"{skin.id}.{skin.Name} {(index % 4 == 3 ? "\n" : "")}" : "")));

    private void RetimeSkinChanges()
    {
        // Needs at least two rows and takes the first two; further rows are left as they are.
        if (MasterDatas.List<SkinChangeEntity>() is not [var later, var sooner, ..])
        {
            Notify("skin_changeのマスタが2件必要です");
            return;
        }

        var now = MWUtil.Time.GetNowDateTime();
        // The second row runs first, from now for 45 seconds. The first row follows from second 46
        // until two minutes from now, so the two never overlap and the switch can be watched.
        sooner.RefreshDateTimes(now.ToDateString(), now.AddSeconds(45).ToDateString());
        later.RefreshDateTimes(now.AddSeconds(46).ToDateString(), now.AddMinutes(2).ToDateString());
    }
}
