namespace Torvane0.Common.Enum;

/// <summary>The passive states of a character.</summary>
public enum PassiveStatusType
{
    None,
    ToleranceToBarrier,
    SpeedUp,
    Confusion,
    SpeedDown,
    SkinOwner,
    RaceFlagOwner,
    Captured,
}
