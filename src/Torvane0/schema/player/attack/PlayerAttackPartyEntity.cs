namespace Torvane0.Database;

/// <summary>A party: the monster ids of its five slots joined by "," with 0 for an empty slot.</summary>
public sealed class PlayerAttackPartyEntity : CommonPlayerEntity
{
    [Key] public int PlayerAttackPartyId;
    public string AttackBlueIds = "";
}
