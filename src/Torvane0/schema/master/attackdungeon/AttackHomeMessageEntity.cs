namespace Torvane0.Database;

/// <summary>A hint shown once on the attack home screen.</summary>
public sealed class AttackHomeMessageEntity : CommonUnlockEntity
{
    /// <summary>
    /// 0: shown once the player's furthest wave in the main dungeon is at least the threshold; 1: once he owns more monsters than that.
    /// </summary>
    public int rule_type_int { get; set; }

    /// <summary>Comma list; the first element is the threshold.</summary>
    public string rule_params { get; set; } = "";

    public string description { get; set; } = "";
}
