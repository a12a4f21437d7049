namespace Torvane0.Database;

/// <summary>Points and tickets of one race event.</summary>
[Table("player_race")]
public sealed class PlayerRaceEntity : CommonPlayerEntity
{
    /// <summary>Race event (special event).</summary>
    [Column("race_id"), Key] public int RaceId;

    [Column("score")] public int Score;
    [Column("ticket")] public int Ticket;
}
