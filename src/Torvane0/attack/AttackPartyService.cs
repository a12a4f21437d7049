namespace Torvane0.Database.Service;

/// <summary>The attack mode's party and the monsters that can join it.</summary>
public sealed partial class AttackPartyService : MWSingletonMonoBehaviour<AttackPartyService>
{
    public void ReloadCurrentAttackBlueDtoList()
    {
        // TODO(attack): refill CurrentAttackBlueDTOList
    }
}
