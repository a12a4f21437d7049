namespace Torvane0.Database;

/// <summary>Race rewards and whether each was taken.</summary>
[Table("player_race_reward")]
public sealed class PlayerRaceRewardEntity : CommonPlayerEntity
{
    [Column("race_id"), Key] public int RaceId;

    /// <summary>Race reward master row.</summary>
    [Column("reward_id"), Key] public int RewardId;

    [Column("received")] public bool IsReceived;

    public PlayerRaceRewardEntity() { }

    public PlayerRaceRewardEntity(int raceId, int rewardId)
    {
        RaceId = raceId;
        RewardId = rewardId;
    }
}
