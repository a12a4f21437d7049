/*
 * Grants the skins of a party, singly or all at once, with enough copies for skin change and
 * evolution. AddParty builds the entries, and both kinds of tap end in GrantAtFullStrength, which
 * updates the rows, starts one save and syncs the skin in use.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void AddParty(MWDebugMenuList menu, List<SkinEntity> skins) => menu.AddCategoryItem(
        string.Join('\n', skins.Select(DescribeMember)), "選択スキンをMAXまで付与＆スキンチェンジ、進化適用", page =>
        {
            foreach (var skin in skins)
            {
                page.AddItem($"{skin.id}:{skin.Name}", () =>
                {
                    GrantAtFullStrength([skin]);
                    // The count is read after the grant, so the message shows the new number.
                    Notify($"所持数:{SkinService.GetOriginalPlayerSkin(skin.id).Count}まで付与\n＆スキンチェンジ、進化まで適用しました");
                });
            }
            page.AddItem("ALL", Saying("リストの全スキンを所持数MAXまで付与\n＆スキンチェンジ、進化まで適用しました", () => GrantAtFullStrength(skins)));
        });

    /// <summary>
    /// Marks a skin that is a variant of another. If original 10 has ChangeSkinId 11, then skin 11
    /// is labelled as a colour variant of 10.
    /// </summary>
    private static string DescribeMember(SkinEntity skin)
    {
        var original = SkinService.GetOriginalSkin(skin.id);
        return $"{skin.id}:{skin.Name} "
            + (original.ChangeSkinId == skin.id ? $"<Color=lime>is カラバリ（元ID:{original.id}）</color>" : "")
            + (original.EvolveSkinId == skin.id ? $"<Color=lime>is 進化（元ID:{original.id}:{original.Name}）</color>" : "");
    }

    private static void GrantAtFullStrength(List<SkinEntity> skins)
    {
        skins.ForEach(AddPlayerSkin);
        // One save covers all the skins. It is not awaited, so the sync below does not wait for
        // it.
        PlayerDatas.SaveAsync([typeof(PlayerSkinEntity), typeof(PlayerEmotionWordEntity)]).Forget();
        SkinService.SyncUsingInGameSkin();
    }

    private static void AddPlayerSkin(SkinEntity skin)
    {
        var original = SkinService.GetOriginalSkin(skin.id);
        // Ownership is kept on the original skin, not on the variant, and its row has to exist
        // before it is fetched below.
        if (SkinService.IsNewSkin(original.id))
            SkinService.AddPlayerSkin(original.id);
        var owned = SkinService.GetPlayerSkin(original.id);
        // Raises the count but never lowers it. With 5 copies for the change and 10 for evolution,
        // an owner of 3 gets 15 and an owner of 20 keeps 20.
        owned.Count = Math.Max(owned.Count, original.CountForSkinChange + original.CountForEvolve);
        // Writes false as well when there is no changed skin, whereas the evolution flags below
        // are touched only if there is an evolved one.
        owned.IsNowSkinChange = owned.IsOpenSkinMaxPop = original.HasChangedSkin;
        if (original.HasEvolveSkin)
            owned.IsEvolved = owned.IsOpenSkinEvolvePop = owned.IsUsingEvolvedSkin = true;
    }
}
