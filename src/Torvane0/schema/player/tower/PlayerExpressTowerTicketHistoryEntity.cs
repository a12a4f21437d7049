namespace Torvane0.Database;

/// <summary>One row per express tower ticket obtained.</summary>
[Table("player_express_tower_ticket_history")]
public sealed class PlayerExpressTowerTicketHistoryEntity : CommonPlayerEntity
{
    /// <summary>Time the ticket was obtained.</summary>
    [Column("purchased_at"), Key] public long PurchasedAt;
}
