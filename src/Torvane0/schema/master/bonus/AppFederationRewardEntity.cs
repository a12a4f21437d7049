namespace Torvane0.Database;

/// <summary>A reward for players who also use the maker's sister application.</summary>
[Table("app_federation_reward")]
public sealed class AppFederationRewardEntity : CommonMasterEntity
{
    /// <summary>Key looked up in the preference group shared with the sister application.</summary>
    [Column("federation_key")] public string FederationKey { get; init; } = "";

    /// <summary>Header title of the reward popup.</summary>
    [Column("title")] public string Title { get; init; } = "";

    /// <summary>Reward type (<c>RewardType</c>); 15 (a pet) opens the pet popup.</summary>
    [Column("present_type")] public RewardType RewardType { get; init; }

    /// <summary>Reward value (for a pet, the pet id).</summary>
    [Column("value")] public int RewardValue { get; init; }
}
