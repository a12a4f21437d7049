namespace Torvane0.Database;

/// <summary>A reward offered through a rewarded video when the player lacks the token of a draw, a shop item or a stage.</summary>
public sealed class NotEnoughTokenVideoEntity : CommonMasterEntity
{
    /// <summary>Type of the reward given for the video (<c>RewardType</c>).</summary>
    public int item_type { get; set; }

    /// <summary>Comma list; the first element is the reward value.</summary>
    public string item_params { get; set; } = "";

    /// <summary>How many times the offer can be taken before the player's offer row resets.</summary>
    public int limit_count { get; set; }
}
