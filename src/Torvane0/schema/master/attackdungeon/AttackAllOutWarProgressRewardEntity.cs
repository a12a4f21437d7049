namespace Torvane0.Database;

/// <summary>A reward of an all-out war level for pushing the enemy's hit points down.</summary>
public sealed class AttackAllOutWarProgressRewardEntity : CommonMasterEntity
{
    public int dungeon_detail_id { get; set; }

    /// <summary>Percent of the enemy's hit points left below which the reward is reached.</summary>
    public int hp_remain_rate { get; set; }

    public int reward_type_int { get; set; }

    /// <summary>Comma list; the first element is the reward value.</summary>
    public string reward_params { get; set; } = "";
}
