namespace Torvane0.Database;

/// <summary>A season of the running game.</summary>
public sealed class RunEntity : CommonUnlockEntity
{
    /// <summary>Image set number of the season.</summary>
    public int resource_id { get; set; }

    /// <summary>Comma list of <c>RunMapGroupEntity</c> ids making up the normal mode.</summary>
    public string normal_map_group_ids { get; set; } = "";

    /// <summary>Comma list of <c>RunMapGroupEntity</c> ids making up the hard mode.</summary>
    public string hard_map_group_ids { get; set; } = "";

    /// <summary>Run tickets per play of the normal mode.</summary>
    public int cost_normal { get; set; }

    /// <summary>Run tickets per play of the hard mode.</summary>
    public int cost_hard { get; set; }

    /// <summary>Date and time from which the hard mode is open, in the game's date format "yyyy-M-d H:mm:ss".</summary>
    public string start_date_hard { get; set; } = "";

    /// <summary>Comma list of <c>RunShopDetailGroupEntity</c> ids offered in the season's shop, in display order.</summary>
    public string shop_detail_group_ids { get; set; } = "";

    public int bonus_group_id { get; set; }

    /// <summary><c>NotEnoughTokenVideoEntity</c> offer shown when the player lacks coins in the shop.</summary>
    public int shop_not_enough_token_video_id { get; set; }

    /// <summary><c>NotEnoughTokenVideoEntity</c> offer shown when the player lacks run tickets for a stage.</summary>
    public int stage_not_enough_token_video_id { get; set; }
}
