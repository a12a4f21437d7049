namespace Torvane0.Database;

/// <summary>A collaboration campaign with its own mission list; the current campaign is the first active row.</summary>
[Table("ip2")]
public sealed class Ip2Entity : CommonUnlockEntity
{
    [Column("title")] public string Title { get; init; } = "";
    [Column("banner_id")] public int BannerId { get; init; }
}
