namespace Torvane0.Database;

/// <summary>An apology present that the player receives once. A row without both dates is never offered.</summary>
[Table("compensation")]
public sealed class CompensationEntity : CommonUnlockEntity
{
    [Column("comp_id")] public int CompensationId { get; init; }

    /// <summary>Empty for everybody; otherwise only the player whose old player id equals it.</summary>
    [Column("player_id")] public string PlayerId { get; init; } = "";

    /// <summary>Title of the present.</summary>
    [Column("title")] public string Title { get; init; } = "";

    [Column("text")] public string Text { get; init; } = "";
    [Column("present_type")] public RewardType RewardType { get; init; }
    [Column("value")] public int RewardValue { get; init; }
    [Column("value2")] public int RewardValue2 { get; init; }
    [Column("value3")] public int RewardValue3 { get; init; }

    /// <summary>0 for everybody; otherwise the compensation-scope row that decides whether this player is targeted.</summary>
    [Column("scope_id")] public int scope_id { get; init; }
}
