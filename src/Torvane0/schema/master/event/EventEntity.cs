namespace Torvane0.Database;

/// <summary>A ranking event.</summary>
[Table("event")]
public sealed class EventEntity : CommonUnlockEntity
{
    public EventEntity() { }

    public EventEntity(int id) => this.id = id;

    public bool IsBannerExists { get; init; } = true;

    /// <summary>The event is a team battle.</summary>
    [Column("is_team_battle")] public bool IsTeamBattle { get; init; }

    /// <summary>Banner of the team battle.</summary>
    [Column("team_banner_id")] public int TeamBannerId { get; init; } = 1;

    /// <summary>Mission group of the event.</summary>
    [Column("challenge_id")] public int ChallengeId { get; init; }

    /// <summary>End of the event's collecting phase; empty when the event has none.</summary>
    [Column("collect_end_date")] public string CollectEndDate { get; init; } = "";

    /// <summary>The flag gacha stays open after the collecting phase until this date.</summary>
    [Column("gacha_end_date")] public string GachaEndDate { get; init; } = "";

    public override string ToString() => $"{id} : {StartDate} - {EndDate}";
}
