namespace Torvane0.Database;

/// <summary>The experience curve per rarity.</summary>
public sealed class AttackBlueLvExpEntity : CommonMasterEntity
{
    /// <summary>The star count (the level tables are built for rarities 1, 2 and 3).</summary>
    public int rarity { get; set; }

    public int lv { get; set; }

    /// <summary>Experience total at which a unit of this rarity leaves this level (the next level starts there).</summary>
    public int exp { get; set; }
}
