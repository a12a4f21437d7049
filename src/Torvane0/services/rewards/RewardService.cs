namespace Torvane0.Database.Service.Reward;

/// <summary>Checks reward types, and pays: a reward, its price and its receipt are always one commit.</summary>
public static class RewardService
{
    public static RewardType ConvertToRewardType(int type) => type is >= 0 and <= (int)RewardType.End ? (RewardType)type : RewardType.None;

    /// <summary>Whether the type names a reward that can be given now.</summary>
    public static bool IsValid(RewardType itemType) =>
        itemType == RewardType.TowerTicket ? TowerService.IsUnlock : itemType is > RewardType.None and < RewardType.End;

    /// <summary>
    /// Grants rewards and saves them together with what <paramref name="settle"/> changes: their price and their receipt. It comes before
    /// anything that tells the player, so that a game ended at any moment has both or neither.
    /// </summary>
    public static void Pay(Action? settle, params IEnumerable<(RewardType Type, int Value)> rewards) =>
        Pay(settle, rewards.Select(reward => (reward.Type, new[] { reward.Value })));

    /// <inheritdoc cref="Pay(Action?, IEnumerable{ValueTuple{RewardType, int}})"/>
    public static void Pay(Action? settle, IEnumerable<(RewardType Type, int[] Values)> rewards)
    {
        foreach (var (type, values) in rewards)
            PlayerDatas.ApplyReward((int)type, values);
        settle?.Invoke();
        SaveData();
    }

    /// <summary>Any table may hold a price or a receipt, so all are saved.</summary>
    public static void SaveData() => PlayerDatas.SaveAllDataAsync().Forget();
}
