namespace Torvane0.Database;

partial class PlayerDatas
{
    /// <summary>Applies a reward record: its type, then its values. True when the caller must also save the skin tables.</summary>
    public static bool ApplyRewardWithParams(object[] rewardParams) => false; // TODO(services): grant the reward

    public static bool ApplyReward(int rewardType, object rewardValue) => ApplyRewardWithParams([rewardType, rewardValue, 0, 0]);

    public static bool ApplyReward(int rewardType, int[] rewardValues) => ApplyRewardWithParams([rewardType, .. rewardValues]);

    public static bool ApplyReward(int rewardType, object[] rewardValues) => ApplyRewardWithParams([rewardType, .. rewardValues]);
}
