namespace Torvane0.Database;

/// <summary>The damage dealt, clears and challenges on one all-out-war stage.</summary>
public sealed class PlayerAttackAllOutWarDetailEntity : CommonPlayerEntity
{
    [Key] public int DungeonDetailId;
    public string DamageString = "";
    public int ClearCountTotal;
    public int CurrentTurnChallengeCount;
}
