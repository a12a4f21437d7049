namespace Torvane0.Database;

/// <summary>A player level; the id is the level.</summary>
[Table("level_up")]
public sealed class LevelUpEntity : CommonMasterEntity
{
    /// <summary>Total experience at which this level is reached.</summary>
    [Column("exp")] public int Exp { get; init; }

    /// <summary>Battle count of the level.</summary>
    [Column("battle_count")] public int BattleCount { get; init; }

    /// <summary><c>RewardType</c> value of the reward granted on reaching the level.</summary>
    [Column("present_type")] public RewardType RewardType { get; init; }

    /// <summary>The reward's parameter (amount or item id).</summary>
    [Column("reward_param")] public int RewardParam { get; init; }

    /// <summary>Score limit of the level.</summary>
    [Column("score_limit")] public int ScoreLimit { get; init; }

    /// <summary>The next level, or a blank row after the last one.</summary>
    public LevelUpEntity GetNext() => MasterDatas.List<LevelUpEntity>().ElementAtOrDefault(id) ?? new LevelUpEntity();
}
