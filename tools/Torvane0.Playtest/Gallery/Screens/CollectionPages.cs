/*
 * Stages the skin collection on a chosen tab, the pet screen and the skin evolution popup as
 * gallery pictures. The three tab pages share Show, which fills the collection and marks the skin
 * tutorial as seen before the screen opens; the pet page prepares its own state.
 */
namespace Torvane0.Playtest;

/// <summary>The collection's tabs and details, for a player with a fair collection.</summary>
internal static class CollectionPages
{
    [Gallery("collection/skins")]
    public static void Skins(ScriptRun run) => Show(SkinListScreen.TabType.Human);

    [Gallery("collection/party")]
    public static void Party(ScriptRun run) => Show(SkinListScreen.TabType.GatiBattle);

    [Gallery("collection/monsters")]
    public static void Monsters(ScriptRun run) => Show(SkinListScreen.TabType.Blue);

    [Gallery("collection/pets")]
    public static void Pets(ScriptRun run)
    {
        // Take stops at the end of a shorter table, so fewer than five rows give fewer pets and no
        // exception.
        foreach (var pet in MasterDatas.List<PetInfoEntity>().Take(5))
            PetService.ApplyPlayerPet(pet);
        FirstVisit.Take("has_shown_tutorial_pet");
        UiPages.Show(OutgameScreenType.Pet);
    }

    [Gallery("collection/PopupSkinEvolution")]
    public static void Evolution(ScriptRun run) => BasePopup.Open<PopupSkinEvolution>()!.Init(SkinService.GetSkin(25), null, null);

    private static void Show(SkinListScreen.TabType tab)
    {
        PartyPages.GiveCollection();
        PlayerDatas.PlayerEntity.Exp = 3000;
        FirstVisit.Take("is_shown_popup_skin_change");
        // The tab is a static that outlives this call, so it has to be set before each showing.
        SkinListScreen.FirstTabType = tab;
        UiPages.Show(OutgameScreenType.Skin);
    }
}
