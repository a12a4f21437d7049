/*
 * Receives the callbacks of the lottery and the gather portal. A finished lottery is flattened
 * into a list of rewards, paid and shown in one popup, whose task the home loop awaits.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Outgame;

partial class HomeScreen : IPopupBingoDelegate, ILotterySampleSceneStarterDelegate, IPopupGatherPortalDelegate
{
    /// <summary>
    /// Completed from the start, so the loop passes straight through when no lottery has paid
    /// anything.
    /// </summary>
    private Task _lotteryRewardsClosed = Task.CompletedTask;

    public void LotteryEffectCompleted(IReadOnlyList<GrantedGrade> instanceLastWinningLotteryDTOs)
    {
        List<(RewardType Type, int Value)> rewards = [.. instanceLastWinningLotteryDTOs
            .SelectMany(grade => grade.Winners)
            .SelectMany(win => win.LotteryPrize.LotteryPrizeItemSet.PrizeItemSets)
            .Select(item => ((RewardType)item.ItemType, item.Quantity))];
        if (rewards.Count == 0)
            return;
        // Pay is evaluated as an argument, so the rewards are paid before the popup is asked to
        // open.
        _lotteryRewardsClosed = PopupMultiReward.ShowAsync("ヴォルゲくじ結果", RewardService.Pay(settle: null, rewards), Lifetime);
    }

    public void GatherPortalShopButtonTapped() => OutgameScreenType.Shop.Transition();

    public void GatherPortalBingoButtonTapped() => PopupBingo.ShowPopup(this);
}
