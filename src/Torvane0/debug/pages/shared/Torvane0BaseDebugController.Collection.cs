/*
 * Builds the skin and pet lists, leaving the reaction to a tap to two delegates that a derived
 * controller can set; while one is null, its taps do nothing. Granting every skin reports back
 * through the skin delegate too, sending RefreshRequest in place of an id.
 */
namespace Torvane0.Debugging;

partial class Torvane0BaseDebugController
{
    /// <summary>In place of a skin's id: the counts have changed, and the list is out of date.</summary>
    protected const int RefreshRequest = -1;

    private const int SkinsPerJump = 100;
    private const int TopPetLevel = 3;

    /// <summary>Given the id and the level of a tapped pet.</summary>
    protected Action<int, int>? _onRefreshPetList;

    /// <summary>Given the id of a tapped skin, or <see cref="RefreshRequest"/>.</summary>
    protected Action<int>? _onRefreshSkinList;

    protected void RefreshSkinListMenu(MWDebugMenuList subMenu)
    {
        var skins = MasterDatas.OriginalSkinList;
        subMenu.AddItem("全スキン+1", GrantEverySkin);
        subMenu.AddItem("全スキン削除", ResetSkins);
        subMenu.AddScrollToBottom();
        // Whole jumps only: 250 skins give two, which scroll to 0.5 and 1.0. Below 100 skins the
        // range is empty, so nothing is divided by zero. The labels count positions in the list,
        // not skin ids.
        var jumps = skins.Count / SkinsPerJump;
        foreach (var jump in Enumerable.Range(1, jumps))
            subMenu.AddItem($"ID : {jump * SkinsPerJump}~", () => subMenu.ScrollVertical((float)jump / jumps));
        foreach (var skin in skins)
            subMenu.AddItem($"{skin.id}.{skin.Name}{ProgressOf(skin)}", () => _onRefreshSkinList?.Invoke(skin.id));
    }

    protected void RefreshPetListMenu(MWDebugMenuList subMenu)
    {
        subMenu.AddScrollToBottom();
        foreach (var pet in PetService.GetActivePets())
        {
            foreach (var level in Enumerable.Range(1, TopPetLevel))
                subMenu.AddItem($"{pet.id}.{pet.Name} Lv.{level}", () => _onRefreshPetList?.Invoke(pet.id, level));
        }
    }

    private static string ProgressOf(SkinEntity skin)
    {
        var owned = SkinService.OwnedCount(skin.id);
        // The target moves on once the first one is reached. With 10 for a skin change and 20 to
        // evolve, owning 4 shows 4/10 and owning 10 shows 10/30.
        var target = skin.CountForSkinChange + (owned < skin.CountForSkinChange ? 0 : skin.CountForEvolve);
        return skin.HasChangedSkin ? $"({owned}/{target})" : "";
    }

    private void GrantEverySkin()
    {
        var changed = 0;
        foreach (var skin in MasterDatas.OriginalSkinList.Where(MasterDatas.IsUnlock))
        {
            SkinService.AddPlayerSkin(SkinService.CreateNewPlayerSkin(skin.id));
            // Read after the add, so the check below takes the new copy into account. Skins
            // already flagged are skipped, which keeps repeated grants from counting them as
            // changed again.
            var owned = SkinService.GetPlayerSkin(skin.id);
            if (!SkinService.CanSkinChange(owned) || owned.IsOpenSkinMaxPop)
                continue;
            owned.IsOpenSkinMaxPop = owned.IsNowSkinChange = true;
            changed++;
        }
        PlayerDatas.SaveAsync([typeof(PlayerSkinEntity), typeof(PlayerEmotionWordEntity)]).Forget();
        SkinService.SyncUsingInGameSkin();
        Notify("全スキン+1しました\n" + (changed > 0 ? $"{changed}体がスキンチェンジ" : ""), () => _onRefreshSkinList?.Invoke(RefreshRequest));
    }

    private void ResetSkins()
    {
        var defaults = MasterDatas.OriginalSkinList.FindAll(skin => skin.IsDefault);
        PlayerDatas.DropTable<PlayerSkinEntity>();
        PlayerDatas.Set(defaults.ConvertAll(skin => SkinService.CreateNewPlayerSkin(skin.id)));
        // The skin in use may have gone with the dropped table, so the player is moved to the
        // first default skin, or to id 1 if there is none. That is why the player table is saved
        // as well.
        Player.SkinId = defaults.FirstOrDefault()?.id ?? 1;
        PlayerDatas.SaveAsync([typeof(PlayerSkinEntity), typeof(PlayerEntity)]).Forget();
        Notify("初期化しました");
    }
}
