namespace Torvane0.Database.Service;

/// <summary>A unit as the views see it. Without a master row it is an empty slot.</summary>
public sealed record AttackBlueDTO
{
    public AttackBlueEntity? AttackBlueEntity { get; init; }
    public SkinEntity? SkinEntity { get; init; }
    public bool IsMaxLevel { get; init; }
    public int CurrentLevel { get; init; }

    /// <summary>Copies collected within the current level.</summary>
    public int CurrentLevelExp { get; init; }

    public int CurrentLevelMaxExp { get; init; }
    public BigInteger AttackValue { get; init; }

    /// <summary>In percent of the attack stat.</summary>
    public BigInteger AttackRateValue { get; init; }

    public AttackLeaderSkillDatas LeaderSkillDatas { get; init; } = new("", []);
    public bool IsInUse { get; init; }

    public float CurrentLevelProgress => CurrentLevelExp == 0 ? 0 : Math.Clamp((float)CurrentLevelExp / CurrentLevelMaxExp, 0, 1);
    public bool CanLevelUp => !IsMaxLevel && CurrentLevelExp >= CurrentLevelMaxExp;
    public bool IsEmpty => AttackBlueEntity is null or { id: 0 };
}
