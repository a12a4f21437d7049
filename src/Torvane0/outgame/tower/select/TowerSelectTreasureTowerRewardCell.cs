/*
 * Shows the main reward of the unlocked treasure tower, and keeps the last one when there is none.
 */
namespace Torvane0.Outgame;

/// <summary>The running treasure tower's main reward.</summary>
public sealed class TowerSelectTreasureTowerRewardCell : BaseRefresher
{
    private RewardThumbnail _thumbnail = null!;

    public override void Refresh()
    {
        if (MasterDatas.FirstUnlocked<TreasureTowerEntity>() is not { } treasure)
            return;

        var reward = MasterDatas.List<TreasureTowerRewardEntity>().Get(treasure.main_reward_id);
        // Only the first number of the comma-separated parameters is used: "5,2" gives 5.
        _thumbnail.Init((RewardType)reward.item_type, reward.item_params.Split(',')[0].ToInt());
    }

    protected override Node Layout() => Box(88, 88, _thumbnail = Node.Create<RewardThumbnail>().Untappable().Sized(88));
}
