namespace Torvane0.Database;

/// <summary>A season of the battle pass.</summary>
[Table("battle_pass_term")]
public sealed class BattlePassTermEntity : PassDataEntity;
