namespace Torvane0.Database;

/// <summary>The make-up of the event's box gacha for one box.</summary>
public sealed class GatherGachaEntity : CommonMasterEntity
{
    /// <summary>The rows of an event are those whose <c>loop_id</c> equals the event's <c>is_potal</c> value.</summary>
    public int loop_id { get; set; }

    /// <summary>The reset count (number of resets done by the player) that this row serves.</summary>
    public int loop_count { get; set; }

    /// <summary>Comma list of <c>GatherGachaDetailEntity.group_id</c> values of the rare section.</summary>
    public string main_group_ids { get; set; } = "";

    /// <summary>Comma list of group ids of the normal section.</summary>
    public string normal_group_ids { get; set; } = "";
}
