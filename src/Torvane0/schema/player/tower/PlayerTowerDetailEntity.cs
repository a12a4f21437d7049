namespace Torvane0.Database;

/// <summary>A tower floor that the player has reached. Its column names do not match the fields that they hold.</summary>
[Table("player_tower_entity")]
public sealed class PlayerTowerDetailEntity : CommonPlayerEntity
{
    [Column("tower_id"), Key(3)] public int Floor;

    /// <summary>The floor's reward was taken.</summary>
    [Column("received")] public bool IsReceived;

    [Column("tower_term_id"), Key(1)] public int TowerId;
    [Column("tower_true_term_id"), Key(2)] public int TermId;

    /// <summary>Taking a clear back also takes back the receipt of its reward.</summary>
    [Column("cleard")]
    public bool IsCleard
    {
        get;
        set
        {
            field = value;
            IsReceived &= value;
        }
    }

    public PlayerTowerDetailEntity() { }

    public PlayerTowerDetailEntity(int termId, int towerId, int floor)
    {
        TermId = termId;
        TowerId = towerId;
        Floor = floor;
    }

    public override bool IsValid => TermId > 0 && TowerId > 0 && Floor > 0;
}
