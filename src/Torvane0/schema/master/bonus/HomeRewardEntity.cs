namespace Torvane0.Database;

/// <summary>The reward of the rewarded-video button on the home screen.</summary>
[Table("home_reward")]
public sealed class HomeRewardEntity : CommonUnlockEntity
{
    public HomeRewardEntity() { }

    public HomeRewardEntity(RewardType type, int valueSuccess, int valueFailed)
    {
        RewardType = type;
        RewardValueSuccess = valueSuccess;
        RewardValueFailed = valueFailed;
    }

    [Column("item_type", ByName = true)] public RewardType RewardType { get; init; }

    /// <summary>Amount shown on the button's reward icon.</summary>
    [Column("item_value_success")] public int RewardValueSuccess { get; init; }

    /// <summary>Amount shown in the button text "動画で{0}x{1}GET!!".</summary>
    [Column("item_value_fail")] public int RewardValueFailed { get; init; }
}
