namespace Torvane0.Common.Enum;

/// <summary>The mission sheets of the attack mode.</summary>
public enum ChallengeAttackType
{
    None,
    Daily,
    BeginnerDay1,
    BeginnerDay2,
    BeginnerDay3,
    BeginnerDay4,
    BeginnerDay5,
    BeginnerDay6,
    BeginnerDay7,
}
