namespace Torvane0.Database;

/// <summary>A scratch card.</summary>
public sealed class ScratchEntity : CommonMasterEntity
{
    /// <summary>The scratch ticket kind; also the header image number.</summary>
    public int ticket_id { get; set; }

    /// <summary>Comma list of the <c>ScratchRewardEntity</c> groups shown on the card, in order.</summary>
    public string reward_group_ids { get; set; } = "";
}
