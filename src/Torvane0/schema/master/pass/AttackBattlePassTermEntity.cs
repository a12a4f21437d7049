namespace Torvane0.Database;

/// <summary>A season of the attack mode's pass.</summary>
public sealed class AttackBattlePassTermEntity : PassDataEntity;
