namespace Torvane0.Database;

/// <summary>The cost of raising each power stat from one level to the next; the row id is the current level.</summary>
public sealed class AttackPowerCostEntity : CommonMasterEntity
{
    /// <summary>Cost of raising <c>Attack</c> (big integer, tolerant reader).</summary>
    public string attack_value { get; set; } = "";

    /// <summary>Cost of raising <c>AttackSpeed</c>.</summary>
    public string attack_speed { get; set; } = "";

    /// <summary>Cost of raising <c>Hp</c>.</summary>
    public string hp { get; set; } = "";

    /// <summary>Cost of raising <c>CriticalAppear</c>.</summary>
    public string critical_rate { get; set; } = "";

    /// <summary>Cost of raising <c>CriticalDamage</c>.</summary>
    public string critical_value { get; set; } = "";
}
