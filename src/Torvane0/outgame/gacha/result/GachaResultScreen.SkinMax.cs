using static Torvane0.Outgame.Popup.PopupGachaSkinMax;

namespace Torvane0.Outgame;

// The popups of the skins that the draw has brought to their other colour or their evolution.
partial class GachaResultScreen
{
    public void ApplyAndShowSkinMaxPopups(IEnumerable<GachaResultData> results)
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

        if (due.Count == 0)
            return;
        PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();
        ShowSkinMaxPopupsAsync(due.OrderBy(entry => entry.Type), Lifetime).Forget();
    }

    private async Task ShowSkinMaxPopupsAsync(IEnumerable<(int SkinId, SkinMaxType Type)> due, CancellationToken cancellationToken)
    {
        foreach (var (skinId, type) in due)
        {
            if (BasePopup.Open<PopupGachaSkinMax>() is not { } popup)
                return;

            popup.Init(SkinService.GetSkin(skinId), type, null);
            popup.GoToShopEvent += () =>
                LeaveAsync(() => OutgameScreenType.Shop.TransitionWithParams([(int)SkinShopMode.GemShop])).Forget();
            await popup.WaitForCloseAsync(cancellationToken);
        }
    }
}
