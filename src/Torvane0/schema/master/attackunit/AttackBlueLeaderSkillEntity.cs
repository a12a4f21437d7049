namespace Torvane0.Database;

/// <summary>A leader skill with up to two effects.</summary>
public sealed class AttackBlueLeaderSkillEntity : CommonMasterEntity
{
    /// <summary>The description, in which "{param0}" and "{param1}" stand for the values of the effects.</summary>
    public string title { get; set; } = "";

    /// <summary>First effect, an <c>AttackLeaderSkillType</c>; 0 means none.</summary>
    public int skill_type_0 { get; set; }

    /// <summary>Second effect; 0 means none.</summary>
    public int skill_type_1 { get; set; }

    /// <summary><c>AttackBlueLeaderSkillDetailEntity.detail_group_id</c> of the first effect's values.</summary>
    public int detail_group_id_0 { get; set; }

    /// <summary>The value group of the second effect.</summary>
    public int detail_group_id_1 { get; set; }
}
