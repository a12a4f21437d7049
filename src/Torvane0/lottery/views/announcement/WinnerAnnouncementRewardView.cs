namespace Torvane0.Lottery;

/// <summary>What one winning ticket of a grade is worth.</summary>
public sealed class WinnerAnnouncementRewardView : Component
{
    public void Setup(LotteryPrizeDTO prizeDTO)
    {
        Node.DestroyChildren();
        var items = prizeDTO.MergedItems();
        if (items.Count == 0)
            throw new InvalidOperationException("報酬アイテムが未設定");
        foreach (var (type, id, quantity, optionId, isCoreReward) in items)
            LocatorHelper.ResourceProvider.InstantiateWinningPrizeView(type, id, quantity, optionId, isCoreReward, Node);
    }

    protected override Node Layout() => Row().Gap(8).Aligned(Anchor.Left);
}
