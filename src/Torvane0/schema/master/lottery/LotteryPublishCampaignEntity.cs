namespace Torvane0.Database;

/// <summary>A campaign under which tickets are handed out (the player's possession rows name it).</summary>
public sealed class LotteryPublishCampaignEntity : CommonMasterEntity
{
    public int lottery_publish_campaign_id { get; set; }
    public string campaign_display_name { get; set; } = "";
}
