namespace Torvane0.Database;

/// <summary>A step of the battle pass.</summary>
[Table("battle_pass_challenge_detail")]
public sealed class BattlePassChallengeDetailEntity : PassDataDetailEntity;
