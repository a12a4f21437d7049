namespace Torvane0.Database;

/// <summary>One effect of a leader skill at a level.</summary>
public readonly record struct AttackLeaderSkillData(AttackLeaderSkillType SkillType, int SkillLv, BigInteger SkillValue);
