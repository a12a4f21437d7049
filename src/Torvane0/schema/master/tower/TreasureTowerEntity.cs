namespace Torvane0.Database;

/// <summary>One tower of the event with its own validity window.</summary>
public sealed class TreasureTowerEntity : CommonUnlockEntity
{
    /// <summary>Comma list of <c>TreasureTowerDetailEntity</c> ids, one per floor, bottom first.</summary>
    public string detail_ids { get; set; } = "";

    /// <summary>Comma list of <c>TreasureTowerRewardEntity</c> ids, parallel to <c>detail_ids</c> (the reward of each floor).</summary>
    public string reward_ids { get; set; } = "";

    /// <summary><c>TreasureTowerRewardEntity</c> id shown as the tower's main reward.</summary>
    public int main_reward_id { get; set; }
}
