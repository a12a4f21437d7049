using static Torvane0.Outgame.Popup.PopupGachaSkinMax;

namespace Torvane0.Outgame;

// The popups of the skins that the draw has brought to their other colour or their evolution.
partial class GachaResultScreen
{
    public static void GoToShop() => OutgameScreenType.Shop.TransitionWithParams([(int)SkinShopMode.GemShop]);

    /// <summary>Ends with the last popup, and says whether the player has asked for the shop.</summary>
    public async Task<bool> ApplyAndShowSkinMaxPopups(IEnumerable<GachaResultData> results)
    {
        List<(int SkinId, SkinMaxType Type)> due = [];
        foreach (var skinId in results.Where(prize => prize.ItemType == RewardType.Skin).Select(prize => prize.ItemParam))
        {
            if (SkinService.CanShowSkinMaxPopup(skinId))
            {
                due.Add((skinId, SkinMaxType.Change));
                SkinService.SetChanged(skinId, true);
            }

            if (SkinService.CanShowSkinEvolvePop(skinId))
            {
                due.Add((skinId, SkinMaxType.Evolve));
                SkinService.SetSkinEvolvePopOpened(skinId, isSave: false);
            }
        }

        if (due.Count > 0)
            PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();

        var isShopWanted = false;
        foreach (var (skinId, type) in due.OrderBy(entry => entry.Type))
        {
            if (BasePopup.Open<PopupGachaSkinMax>() is not { } popup)
                break;

            popup.Init(SkinService.GetSkin(skinId), type, null);
            popup.GoToShopEvent += () => isShopWanted = true;
            await popup.WaitForCloseAsync(Lifetime);
        }

        return isShopWanted;
    }
}
