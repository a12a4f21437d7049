namespace Torvane0.Database;

/// <summary>A movement variant of the extra-stage boss (a hand that moves over the field and strikes downwards).</summary>
[Table("boss_stage")]
public sealed class BossStageEntity : CommonUnlockEntity
{
    /// <summary>Draw weight among the active rows with the same <c>is_last_spurt</c>.</summary>
    [Column("lot")] public int Lot { get; init; }

    /// <summary>Switch of the hand's direction rule when it reaches the sides of the screen.</summary>
    [Column("is_cross")] public bool IsCross { get; set; }

    /// <summary>Switch of the hand's travel rule while it moves.</summary>
    [Column("is_forward")] public bool IsForward { get; set; }

    /// <summary>The variant belongs to the final phase.</summary>
    [Column("is_last_spurt")] public bool IsLastSpurt { get; init; }

    /// <summary>Speed of the hand's movement.</summary>
    [Column("move_speed")] public int MoveSpeed { get; init; } = 6;

    /// <summary>Speed of the hand's downward strike.</summary>
    [Column("attack_speed")] public int AttackSpeed { get; init; } = 9;

    public void UpdateIsCrossForDebug(bool isCross) => IsCross = isCross;

    public void UpdateIsForwardForDebug(bool isForward) => IsForward = isForward;
}
