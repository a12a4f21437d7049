namespace Torvane0.Database;

/// <summary>The value of every power stat at one level; the row id is the level.</summary>
public sealed class AttackPowerEntity : CommonMasterEntity
{
    /// <summary><c>Attack</c> value at this level (big integer, tolerant reader).</summary>
    public string attack_value { get; set; } = "";

    /// <summary><c>AttackSpeed</c> bonus: the stat's value is 1000 + <c>attack_speed</c>.</summary>
    public int attack_speed { get; set; }

    /// <summary><c>Hp</c> value (big integer, tolerant reader).</summary>
    public string hp { get; set; } = "";

    /// <summary><c>CriticalAppear</c> value: chance of a critical hit in tenths of a percent.</summary>
    public int critical_rate { get; set; }

    /// <summary><c>CriticalDamage</c> value in percent: a critical hit adds attack × value / 100 (big integer, tolerant reader).</summary>
    public string critical_value { get; set; } = "";
}
