namespace Torvane0.Database;

/// <summary>A step of the attack pass, keyed by season and step.</summary>
public sealed class PlayerAttackPassDetailEntity : PlayerSeasonPassDetailEntity;
