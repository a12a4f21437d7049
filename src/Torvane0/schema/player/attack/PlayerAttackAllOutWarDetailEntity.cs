namespace Torvane0.Database;

/// <summary>An all-out-war stage.</summary>
public sealed class PlayerAttackAllOutWarDetailEntity : CommonPlayerEntity
{
    [Key] public int DungeonDetailId;
    public string DamageString = "";
    public int ClearCountTotal;
    public int CurrentTurnChallengeCount;
}
