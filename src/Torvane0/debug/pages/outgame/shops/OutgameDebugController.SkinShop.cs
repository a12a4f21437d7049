/*
 * Debug page for the skin shop, with two DebugService switches, an editable last seen shop id, a
 * purchase history reset and a step that advances video items. The id change and the reset run in
 * callbacks handed to Notify.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategorySkinShop(MWDebugMenuList menu)
    {
        menu.AddInputItem("最後に見たショップID", Player.CurSkinShopId, id => Notify($"{id} に設定しました", () =>
        {
            Player.CurSkinShopId = id;
            Save<PlayerEntity>();
        }));
        menu.AddItem("全動画進捗+1", AdvanceVideoItems);
        menu.AddSwitch("動画インターバルを超短縮する", () => DebugService.IsSkinShopIntervalShort);
        menu.AddSwitch("購入回数をカウントしない", () => DebugService.IsEnableSkinShopContinuousPurchase);
        menu.AddItem("購入履歴初期化", () => Notify("初期化しました", () =>
        {
            Wipe<PlayerSkinShopDetailEntity>();
            Wipe<PlayerGemShopEntity>();
            // The egg purchase counts live on the player record, not in the two wiped tables, so
            // they need their own reset and save.
            Player.NormalEggPurchasedCount = Player.LimitedGoldenEggPurchasedCount = Player.NormalGoldenEggPurchasedCount = 0;
            Save<PlayerEntity>();
        }));
    }

    private static void AdvanceVideoItems()
    {
        var shop = MasterDatas.GetActiveSkinShop(SkinShopType.Normal);
        // Only items in the active normal shop's group that cost a video advance.
        foreach (var item in MasterDatas.List<SkinShopDetailEntity>().Where(item => item.GroupId == shop.id && item.CostTypeRaw == "video"))
        {
            var record = RowOf<PlayerSkinShopDetailEntity>(item.id);
            record.Progress++;
            PlayerDatas.AddIfEnable(record);
        }
    }
}
