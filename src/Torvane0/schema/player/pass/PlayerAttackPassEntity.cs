namespace Torvane0.Database;

/// <summary>An attack pass whose premium track the player owns.</summary>
public sealed class PlayerAttackPassEntity : PlayerPassDataEntity;
