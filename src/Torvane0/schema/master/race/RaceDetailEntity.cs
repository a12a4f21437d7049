namespace Torvane0.Database;

/// <summary>The settings of one race; a race special event names it by its <c>ParamId</c>.</summary>
[Table("race_detail")]
public sealed class RaceDetailEntity : CommonMasterEntity
{
    /// <summary>Reward type (<c>RewardType</c>) of the repeating score rewards.</summary>
    public int item_type { get; set; }

    /// <summary>Reward value of the repeating score rewards.</summary>
    public int item_value { get; set; }

    /// <summary>Score step of the repeating rewards.</summary>
    public int reward_point_interval { get; set; }

    public string type { get; set; } = "";

    /// <summary>Teaser of the grand-prix race.</summary>
    public int gp_teaser_id { get; set; }

    /// <summary>The event whose player record holds the grand-prix race results.</summary>
    public int gp_event_id { get; set; }

    /// <summary>The <c>RaceRewardEntity</c> group of the race's score rewards.</summary>
    public int reward_group_id { get; set; }

    /// <summary>The rank-reward group of the grand-prix race.</summary>
    public int rank_reward_group_id { get; set; }

    public RaceType GetRaceType() => Enum.TryParse(type, out RaceType raceType) ? raceType : RaceType.Normal;
}
