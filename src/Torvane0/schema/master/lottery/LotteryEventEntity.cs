namespace Torvane0.Database;

/// <summary>One lottery event.</summary>
public sealed class LotteryEventEntity : CommonMasterEntity
{
    public int lottery_event_id { get; set; }

    /// <summary>Display name; must not be empty (the lottery refuses an event without a name).</summary>
    public string event_display_name { get; set; } = "";

    /// <summary>Highest set value a ticket of this event may carry.</summary>
    public int max_set { get; set; }

    /// <summary>Highest number value a ticket of this event may carry.</summary>
    public int max_number { get; set; }

    /// <summary>Date text: start of the period in which tickets are handed out.</summary>
    public string distribution_start_date_time { get; set; } = "";

    /// <summary>Date text: end of that period.</summary>
    public string distribution_end_date_time { get; set; } = "";

    /// <summary>Date text: start of the period in which winners are presented.</summary>
    public string presentation_start_date_time { get; set; } = "";

    /// <summary>Date text: end of that period.</summary>
    public string presentation_end_date_time { get; set; } = "";

    /// <summary><c>lottery_publish_limit_id</c> of the issue limit that applies until the player chooses one.</summary>
    public int default_publish_limit_id { get; set; }

    /// <summary>The greatest issue limit of the event; at least 1.</summary>
    public int lottery_publish_max_limit { get; set; }

    /// <summary>The <c>LotteryOptionSetEntity</c> group that gives the marks of the sets; the event requires it.</summary>
    public int lottery_option_set_id { get; set; }

    /// <summary>The lottery runs only once the player's first game file has at least this version.</summary>
    public int min_game1_version { get; set; }
}
