namespace Torvane0.Database.Service;

/// <summary>One request for a reward. A random skin is drawn as the request is made, so its values are then skin ids.</summary>
public sealed class ApplyRewardParams(RewardType rewardType, object[] rewardValues)
{
    public ApplyRewardParams(RewardType rewardType, object rewardValue) : this(rewardType, [rewardValue]) { }

    public EggAnimator? Animator { get; set; }
    public int BonusRate { get; set; } = 1;
    public bool IsSkipConfirmPopup { get; set; }

    /// <summary>Takes the price and writes the receipt. Both are saved with the reward, before anything shows.</summary>
    public Action? Settle { get; set; }

    /// <summary>Runs once the player has been told.</summary>
    public Action? OnAppliedReward { get; set; }

    public Action? OnClosePopup { get; set; }
    public RewardType Type { get; } = rewardType;
    public object[] Values { get; } = rewardType == RewardType.SkinRandom ? DrawSkins(rewardValues) : rewardValues;
    public string? Title { get; set; }
    public string? TitleCloseButton { get; set; }

    private static object[] DrawSkins(object[] values) =>
    [
        .. Enumerable.Range(0, values is [_, var count, ..] ? Math.Max(count.ToInt(), 1) : 1)
            .Select(_ => MasterDatas.GenerateRandomSkinByRarity(RandomSkinRewardType.Common, values[0].ToInt()).id),
    ];
}
