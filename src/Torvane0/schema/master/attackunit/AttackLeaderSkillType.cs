namespace Torvane0.Database;

/// <summary>An effect of a leader skill.</summary>
public enum AttackLeaderSkillType
{
    None = 0,
    AttackPlus = 1,
    HpPlus = 2,
    CriticalRatePlus = 3,
    CriticalDamagePlus = 4,
    AttackSpeedPlus = 5,
    CoinPlus = 6,
    MoveSpeedPlus = 7,
    IdleRewardPlus = 8,
}
