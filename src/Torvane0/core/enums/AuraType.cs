namespace Torvane0.Common.Enum;

/// <summary>The auras that a character can wear.</summary>
public enum AuraType
{
    None,
    Gold,
    Silver,
    Bronze,
    Infection,
    End,
}
