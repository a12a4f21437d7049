namespace Torvane0.Outgame;

/// <summary>The running treasure tower's main reward.</summary>
public sealed class TowerSelectTreasureTowerRewardCell : Component
{
    private RewardThumbnail _thumbnail = null!;

    protected override Node Layout() => Box(88, 88, _thumbnail = Node.Create<RewardThumbnail>().Untappable().Sized(88));

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () =>
    {
        if (MasterDatas.FirstUnlocked<TreasureTowerEntity>() is not { } treasure)
            return;

        var reward = MasterDatas.List<TreasureTowerRewardEntity>().Get(treasure.main_reward_id);
        _thumbnail.Init((RewardType)reward.item_type, reward.item_params.Split(',')[0].ToInt());
    });
}
