namespace Torvane0.Database;

/// <summary>A score reward of a race.</summary>
[Table("race_reward")]
public sealed class RaceRewardEntity : CommonMasterEntity
{
    /// <summary>True for the repeating rewards, which are not in the table.</summary>
    [NotColumn] public bool IsHidden;

    public RaceRewardEntity() { }

    /// <summary>A repeating reward that follows the last one of the table.</summary>
    public RaceRewardEntity(int id, int raceId, int score, int rewardType, int rewardValue)
    {
        this.id = id;
        this.score = score;
        race_id = raceId;
        reward_type = rewardType;
        value = rewardValue;
        IsHidden = true;
    }

    /// <summary>Reward group (a race detail's <c>reward_group_id</c>).</summary>
    public int group_id { get; set; }

    /// <summary>The race special event, used when no group is given.</summary>
    public int race_id { get; set; }

    public int score { get; set; }

    /// <summary>Free text, not read by the client rules.</summary>
    public string reward { get; set; } = "";

    public int reward_type { get; set; }
    public int value { get; set; }

    public bool IsTarget(int raceId, int groupId) => groupId > 0 ? groupId == group_id : raceId == race_id;

    /// <summary>This reward as one race's own, since a group's rows are shared between races.</summary>
    public RaceRewardEntity CopyFor(int raceId)
    {
        var copy = (RaceRewardEntity)MemberwiseClone();
        copy.race_id = raceId;
        return copy;
    }
}
