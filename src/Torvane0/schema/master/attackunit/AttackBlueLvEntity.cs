namespace Torvane0.Database;

/// <summary>Attack rates by level; the row id is the unit level.</summary>
public sealed class AttackBlueLvEntity : CommonMasterEntity
{
    /// <summary>Attack rate at this level for growth type 1 (big integer, strict parse).</summary>
    public string attack_value_type_1 { get; set; } = "";

    public string attack_value_type_2 { get; set; } = "";
    public string attack_value_type_3 { get; set; } = "";
    public string attack_value_type_4 { get; set; } = "";
    public string attack_value_type_5 { get; set; } = "";
    public string attack_value_type_6 { get; set; } = "";
}
