namespace Torvane0.Database;

/// <summary>A medal-collecting event.</summary>
public sealed class GatherEntity : CommonUnlockEntity
{
    public string title { get; set; } = "";

    /// <summary>Portal kind, a <c>PortalType</c>; above 0: the event's home banner opens the portal popup.</summary>
    public int is_potal { get; set; }

    /// <summary>Name of the event token (reward titles and treasure descriptions).</summary>
    public string token_title { get; set; } = "";

    /// <summary>Rights notice of the collaboration, shown in the portal popup and on the title screen.</summary>
    public string copy_right { get; set; } = "";

    /// <summary>Image number of the event's images (logo, teaser, icons, start effect, box gacha).</summary>
    public int main_image_id { get; set; }

    /// <summary>Token image number; not read by the client.</summary>
    public int token_image_id { get; set; }

    /// <summary>The group of skin bonuses that raise the collected amount.</summary>
    public int bonus_group_id { get; set; }

    /// <summary>Token yield parameter of treasure boxes while the event runs (0 when no event).</summary>
    public int rate_token_from_treasure { get; set; }

    /// <summary>Progress step of the endless loop rewards after the last track reward; 0 or less: no loop rewards.</summary>
    public int loop_reward_score { get; set; }

    /// <summary>Reward type of every loop reward (<c>RewardType</c>).</summary>
    public int loop_reward_type { get; set; }

    /// <summary>Comma list of reward parameters of every loop reward.</summary>
    public string loop_reward_params { get; set; } = "";

    /// <summary><c>GatherRankingRewardEntity.group_id</c> of the event's ranking rewards.</summary>
    public int ranking_reward_group_id { get; set; }

    /// <summary>Event id of the event's ranking on the score server; 0 or less: the event has no ranking.</summary>
    public int ranking_id { get; set; }

    /// <summary>Banner id of the home screen's character background while the event runs; 0 or less: none.</summary>
    public int home_chara_bg_id { get; set; }

    /// <summary>Link button of the portal popup, a <c>PortalLinkButtonType</c>.</summary>
    public int link_button_type_int { get; set; }

    /// <summary>Percent bonus offered once a day for watching a video in the event's match result; 0 or less: no offer.</summary>
    public int daily_video_bonus_rate { get; set; }

    /// <summary>Id of the event's skin exchange ticket shown in the skin shop (reward type 46); 0 or less: none.</summary>
    public int skin_exchange_ticket_id { get; set; }
}
