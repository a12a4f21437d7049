/*
 * Runs a two-tab shop and keeps it in step with the shop that is on now. Once the master data is
 * ready, Open picks the tab and draws its list. From then on FollowShopTerm, called by the timer,
 * redraws the list when the shop or the day changes. Purchases come in through OnComplete, BuyEgg
 * or BuyWithGems, and each hands over the payment step and then has the list redrawn.
 */
namespace Torvane0.Outgame.SkinShop;

/// <summary>The shop as its items see it.</summary>
public interface ISkinShopContentDelegate
{
    /// <summary>Grants a reward against its price; a type of 0 ends a step that won nothing yet.</summary>
    void OnComplete(int rewardType, int rewardValue, Action pay);

    void OnPreExecute();
}

/// <summary>The shop: skins and eggs on one tab, and what gems buy on the other.</summary>
[Prefab(PrefabsType.SkinShop)]
public sealed partial class SkinShopScreen : OutgameBaseScreen, ISkinShopContentDelegate
{
    /// <summary>
    /// Null until the first Open. FollowShopTerm takes null to mean that there is no list to redraw
    /// yet.
    /// </summary>
    private SkinShopMode? _mode;
    /// <summary>
    /// The shop and day that FollowShopTerm saw last. It compares them as a pair, so a change in
    /// either one counts.
    /// </summary>
    private int _shopId;
    private int _day;

    private static bool IsAttackMode => AttackFlagService.I.Data.Value.IsNow;

    public void OnPreExecute()
    {
        // The loading cover is skipped in the editor.
        if (!ApplicationExtension.IsEditor)
            CommonLoading.I.ShowAsync().Forget();
    }

    public void OnComplete(int rewardType, int rewardValue, Action pay)
    {
        // Also runs for gem purchases, which did not go through OnPreExecute.
        CommonLoading.I.HideAsync().Forget();
        // With type 0 no sale is made and the payment callback is dropped, but the list is still
        // redrawn below.
        if (rewardType > 0)
            RewardApplyService.Sell((RewardType)rewardType, rewardValue, pay, onSold: RefreshList);
        RefreshList();
    }

    protected override void OnCreate()
    {
        _btnLaw.OnClick.RefreshListenerWithSE(() => Device.OpenUrl(MasterDatas.GetWord("url_commercial_code")));
        _btnTabSkinShop.OnClick.RefreshListenerWithSE(() => Open(SkinShopMode.SkinShop));
        _btnTabGemShop.OnClick.RefreshListenerWithSE(() => Open(SkinShopMode.GemShop));
        _btnTabSkinShop.Node.Parent!.Active = !IsAttackMode;
        _iconAttack.SetActive(IsAttackMode);

        // The attack mode's header counts only its own currencies.
        _coins.Active = IsAttackMode;
        _onTimerFrameEvent = FollowShopTerm;
        MasterDatas.OnMasterInited(this, () =>
        {
            // The requested tab is used once, then reset, so the next visit starts on the skin tab
            // unless a caller asks again.
            Open(SkinShopService.StartShopMode);
            SkinShopService.StartShopMode = SkinShopMode.SkinShop;
        });
    }

    private void Open(SkinShopMode mode)
    {
        // A tap on the open tab keeps the list and its scroll position.
        if (_mode == mode)
            return;

        _mode = mode;
        RefreshList();
        _scroller.JumpTo(ScrollerExtension.ScrollPositionToTop);
    }

    private void FollowShopTerm()
    {
        var (player, shop) = (PlayerDatas.PlayerEntity, MasterDatas.GetActiveSkinShop(SkinShopService.StartShopType));
        var day = MWUtil.Time.GetNowDay();
        if (_mode is null || (_shopId, _day) == (shop.id, day))
            return;

        (_shopId, _day) = (shop.id, day);
        // A new day in the same shop only redraws the list: going from shop 12 on day 100 to day
        // 101 leaves the egg count alone. Moving to shop 13 also sets the count to 0 and saves.
        // Attack mode leaves the player's record as it is.
        if (!IsAttackMode && player.CurSkinShopId != shop.id)
        {
            (player.CurSkinShopId, player.NormalEggPurchasedCount) = (shop.id, 0);
            PlayerDatas.SaveAsync<PlayerEntity>().Forget();
        }

        RefreshList();
    }

    private void BuyEgg(EggType type)
    {
        if (type == EggType.Normal)
        {
            type.Pay();
            PetService.ApplyShopEggAndSave(type);
            RefreshList();
            TellOfEgg();
            HoldTapsAsync().Forget();
            return;
        }

        // Eggs other than the normal one are not paid for here: the popup receives the payment as
        // a callback.
        type.ShowGetPetPop(
            onClose: RefreshList, () => type.Pay(), EggAnimator.Get((int)(type.IsGolden() ? RewardType.GoldenEgg : RewardType.RainbowEgg)));
    }

    private void TellOfEgg()
    {
        GAM.I?.PlaySeAsync("se_get_item").Forget();
        _textGreeting.Text = "ホームであたためてね！";
    }

    // The egg may have left the head of the list, and a double tap must not buy what took its place.
    private async Task HoldTapsAsync()
    {
        var blocker = Blocker(Color.Clear);
        Node.Add(blocker);
        await Wait.Seconds(0.5f, Lifetime);
        blocker.Node.Destroy();
    }

    private void BuyWithGems(GemShopEntity item)
    {
        OnComplete((int)item.ItemType, item.ItemValue, pay: () =>
        {
            PlayerDatas.GetOrAdd<PlayerGemShopEntity>(item.id).GotCount++;
            // The balance stops at 0: 30 gems less a cost of 50 gives 0, not -20.
            PlayerDatas.PlayerEntity.Gem = Math.Max(PlayerDatas.PlayerEntity.Gem - item.Cost, 0);
            PlayerDatas.AddChallengeProgress(TaskChallenge.PurchaseInGemShop, 1);
        });
        if (item.ItemType == RewardType.Egg)
            TellOfEgg();
    }
}
