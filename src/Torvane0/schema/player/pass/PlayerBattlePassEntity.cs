namespace Torvane0.Database;

/// <summary>A battle pass whose premium track the player owns.</summary>
[Table("player_battle_pass_history")]
public sealed class PlayerBattlePassEntity : PlayerPassDataEntity;
