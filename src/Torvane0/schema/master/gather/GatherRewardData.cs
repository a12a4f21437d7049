namespace Torvane0.Database;

/// <summary>A reward on a medal event's track: a row of the table, or one of the endless loop steps after the last.</summary>
public sealed class GatherRewardData : GatherRewardEntity
{
    public GatherRewardData(GatherRewardEntity reward)
    {
        id = reward.id;
        gather_id = reward.gather_id;
        score = reward.score;
        item_type = reward.item_type;
        item_params = reward.item_params;
    }

    /// <summary>Loop step <paramref name="loopIndex"/>, from 0, after the last fixed reward <paramref name="gatherReward"/>.</summary>
    public GatherRewardData(int loopIndex, GatherEntity gather, GatherRewardEntity gatherReward)
    {
        id = gatherReward.id + loopIndex + 1;
        gather_id = gather.id;
        score = gatherReward.score + (loopIndex + 1) * gather.loop_reward_score;
        item_type = gather.loop_reward_type;
        item_params = gather.loop_reward_params;
        is_loop = true;
    }

    public bool is_loop { get; }
}
