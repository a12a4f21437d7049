namespace Torvane0.Database;

/// <summary>One mission of the second collaboration event.</summary>
[Table("player_ip2_detail_entity")]
public sealed class PlayerIp2DetailEntity : CommonPlayerEntity
{
    /// <summary>Collaboration mission master row.</summary>
    [Column("ip2_detail_id"), Key] public int Ip2DetailId;

    [Column("received")] public bool IsReceived;
    [Column("progress")] public int Progress;
}
