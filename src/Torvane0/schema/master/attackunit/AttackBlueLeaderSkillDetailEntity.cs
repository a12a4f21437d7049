namespace Torvane0.Database;

/// <summary>The value of an effect at one leader level.</summary>
public sealed class AttackBlueLeaderSkillDetailEntity : CommonMasterEntity
{
    public int skill_type { get; set; }
    public int detail_group_id { get; set; }

    /// <summary>The level of the leading unit.</summary>
    public int lv { get; set; }

    /// <summary>The effect's value, usually a percent (big integer, tolerant reader).</summary>
    public string skill_value { get; set; } = "";
}
