namespace Torvane0.Database;

/// <summary>How far the player is with one login bonus.</summary>
[Table("player_login_bonus_entity")]
public sealed class PlayerLoginBonusEntity : CommonPlayerEntity
{
    [Column("login_bonus_id"), Key] public int LoginBonusId;

    /// <summary>Days already received; the next day index is this plus 1.</summary>
    [Column("count_received")] public int CountReceived;

    /// <summary>Time from which the next day can be received.</summary>
    [Column("next_received_at")] public long NextReceivedAt;

    public PlayerLoginBonusEntity() { }

    public PlayerLoginBonusEntity(int loginBonusId) => LoginBonusId = loginBonusId;
}
