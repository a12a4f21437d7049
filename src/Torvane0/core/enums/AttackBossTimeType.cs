namespace Torvane0.Common.Enum;

/// <summary>Which time limit a boss fight has.</summary>
public enum AttackBossTimeType
{
    Normal,
    AllOutWar,
}
