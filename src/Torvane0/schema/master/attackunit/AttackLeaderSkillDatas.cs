namespace Torvane0.Database;

/// <summary>A unit's leader skill: its filled-in description and its effects.</summary>
public readonly record struct AttackLeaderSkillDatas(string Description, AttackLeaderSkillData[] Datas);
