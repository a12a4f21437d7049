namespace Torvane0.Database;

/// <summary>A reward for a clear of a dungeon level.</summary>
public sealed class AttackDungeonDetailWinRewardEntity : CommonMasterEntity
{
    public int dungeon_detail_id { get; set; }

    /// <summary>The clear number the row stands for, for the data editors; the client picks rows by position.</summary>
    public int loop_count { get; set; }

    /// <summary>Reward type (<c>RewardType</c>); for <c>AttackCoin</c> (35) the value is a big integer.</summary>
    public int reward_type_int { get; set; }

    /// <summary>Comma list; the first element is the reward value (read as a big integer for <c>AttackCoin</c>).</summary>
    public string reward_params { get; set; } = "";
}
