/*
 * Shows the prize of one grade as a row of tiles, rebuilt on each Setup because the announcement
 * reuses this view from grade to grade. Layout must have run first, as it creates the row that the
 * tiles are put in.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>What one winning ticket of a grade is worth.</summary>
public sealed class WinnerAnnouncementRewardView : Component
{
    private readonly List<Node> _rewardObjects = [];
    private Node _rewardParent = null!;

    public void Setup(LotteryPrizeDTO prizeDTO)
    {
        // The old tiles go before the check below, so a prize without items throws and leaves the
        // row empty.
        _rewardObjects.ForEach(tile => tile.Destroy());
        _rewardObjects.Clear();
        var items = prizeDTO.MergedItems();
        if (items.Count == 0)
            throw new InvalidOperationException("報酬アイテムが未設定");
        var resources = LocatorHelper.ResourceProvider;
        foreach (var (type, id, quantity, optionId, isCoreReward) in items)
            _rewardObjects.Add(resources.InstantiateWinningPrizeView(type, id, quantity, optionId, isCoreReward, _rewardParent));
    }

    protected override Node Layout() => _rewardParent = Row().Gap(8).Aligned(Anchor.Left);
}
