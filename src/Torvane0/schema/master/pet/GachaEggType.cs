namespace Torvane0.Database;

/// <summary>The egg that a pet gacha term serves.</summary>
public enum GachaEggType
{
    Normal = 0,
    Gold = 1,
    Rainbow = 2,
    End = 3,
}
