using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>The tile of one prize item.</summary>
[Template(SampleConst.Prefabs + "SampleLotteryReward")]
public sealed class SampleRewardItemThumbView : Component
{
    private RewardThumbnail _rewardThumbnail = null!;

    /// <summary>Shows the items under that node, on the tiles that it has and on new ones.</summary>
    public static void Fill(Node parent, IReadOnlyList<PrizeItemDTO> items)
    {
        while (parent.Children.Count < items.Count)
            Node.Create<SampleRewardItemThumbView>(parent);
        parent.SetChildrenActive(false);
        foreach (var (tile, item) in parent.Children.Zip(items))
        {
            tile.SetActive(true);
            tile.GetComponent<SampleRewardItemThumbView>()!.Setup(item.ItemType, item.ItemId, item.Quantity);
        }
    }

    /// <summary>A prize is granted by its type and amount alone, also a skin's or a pet's, so that is what shows.</summary>
    public void Setup(int itemType, int id, int amount) =>
        _rewardThumbnail.InitWithMode((RewardType)itemType, amount, RewardThumbMode.Others);

    protected override Node Layout() => Box(88, 88, _rewardThumbnail = Node.Create<RewardThumbnail>().Untappable().Filling());
}
