namespace Torvane0.Database;

/// <summary>The player's tickets for a tower term.</summary>
[Table("player_tower_term")]
public sealed class PlayerTowerTermEntity : CommonPlayerEntity
{
    [Column("tower_term_id"), Key] public int TermId;

    /// <summary>Tickets held for the term.</summary>
    [Column("ticket")] public int Ticket;

    public PlayerTowerTermEntity() { }

    public PlayerTowerTermEntity(int termId) => TermId = termId;
}
