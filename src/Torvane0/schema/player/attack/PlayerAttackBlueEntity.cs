namespace Torvane0.Database;

/// <summary>A monster collected in the mode: level (0 = not owned), experience, leader-skill level.</summary>
public sealed class PlayerAttackBlueEntity : CommonPlayerEntity
{
    [Key] public int AttackBlueId;
    public int Level;
    public int Exp;
    public int LeaderSkillLv;
}
