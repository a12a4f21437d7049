namespace Torvane0.Database;

/// <summary>A step of the battle pass, keyed by the step alone.</summary>
[Table("player_battle_pass_challenge_entity")]
public sealed class PlayerBattlePassDataDetailEntity : PlayerPassDataDetailEntity;
