namespace Torvane0.Common.Enum;

/// <summary>Which pet skill prolongs a passive state.</summary>
public static class PassiveStatusTypeExtension
{
    public static SkillType ToSkillType(this PassiveStatusType status) =>
        status == PassiveStatusType.SpeedUp ? SkillType.skate_time : SkillType.none;
}
