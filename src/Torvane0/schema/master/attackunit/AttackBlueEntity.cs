namespace Torvane0.Database;

/// <summary>One monster of the attack mode.</summary>
public sealed class AttackBlueEntity : CommonUnlockEntity
{
    /// <summary>The monster skin that the unit shows.</summary>
    public int skin_blue_id { get; set; }

    /// <summary>Growth type 1 to 6.</summary>
    public int lv_type_id { get; set; }

    /// <summary>Its <c>AttackBlueLeaderSkillEntity</c> (used when it leads the party).</summary>
    public int leader_skill_id { get; set; }

    /// <summary>Star count; selects its experience curve in <c>AttackBlueLvExpEntity</c> and the stars of its thumbnail.</summary>
    public int rarity { get; set; }

    /// <summary>Thumbnail background number; 5 is the rainbow background.</summary>
    public int thumb_bg_id { get; set; }

    /// <summary>Its <c>AttackEffectEntity</c> (1 when the unit has no row).</summary>
    public int effecrt_id { get; set; }
}
