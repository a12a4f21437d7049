namespace Torvane0.Database;

/// <summary>The attack effect of a unit.</summary>
public sealed class AttackEffectEntity : CommonMasterEntity
{
    /// <summary>Name of the effect object in the resource folder of attack effects.</summary>
    public string title { get; set; } = "";

    /// <summary>Index of the effect container (attack range) in which the effect is spawned; 0 when no row.</summary>
    public int range_index { get; set; }
}
