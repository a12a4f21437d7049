namespace Torvane0.Common.Enum;

/// <summary>Whose power a total counts.</summary>
public enum AttackTotalAttackValueType
{
    Party,
    All,
}
