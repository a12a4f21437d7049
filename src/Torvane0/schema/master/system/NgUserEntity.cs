namespace Torvane0.Database;

/// <summary>A suspended account.</summary>
[Table("ng_user")]
public sealed class NgUserEntity : CommonMasterEntity
{
    [Column("player_id")] public string PlayerId { get; init; } = "";

    /// <summary>What the player is told; a row without it shows nothing.</summary>
    [Column("description")] public string Description { get; init; } = "";
}
