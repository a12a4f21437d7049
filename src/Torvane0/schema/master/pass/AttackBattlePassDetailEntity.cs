namespace Torvane0.Database;

/// <summary>A step of the attack mode's pass.</summary>
public sealed class AttackBattlePassDetailEntity : PassDataDetailEntity;
