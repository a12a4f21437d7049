namespace Torvane0.Database;

/// <summary>The stats that the player levels up in the attack mode.</summary>
public enum MyPowerType
{
    Attack = 0,
    Hp = 1,
    CriticalAppear = 2,
    CriticalDamage = 3,
    AttackSpeed = 4,
    End = 5,
}
