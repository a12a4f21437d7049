namespace Torvane0.Outgame;

partial class HomeScreen : ILotterySampleSceneStarterDelegate, IPopupGatherPortalDelegate
{
    public void LotteryEffectCompleted(IEnumerable<(RewardType Type, int Quantity)> wonItems)
    {
        List<(RewardType Type, int Value)> rewards = [.. wonItems];
        if (rewards.Count == 0)
            return;
        rewards.ForEach(reward => PlayerDatas.ApplyReward((int)reward.Type, reward.Value));
        RewardService.SaveData(false);
        PopupMultiReward.ShowAsync("ヴォルゲくじ結果", rewards, Lifetime).Forget();
    }

    public void GatherPortalShopButtonTapped() => OutgameScreenType.Shop.Transition();

    public void GatherPortalBingoButtonTapped() => PopupBingo.ShowPopup(this);
}
