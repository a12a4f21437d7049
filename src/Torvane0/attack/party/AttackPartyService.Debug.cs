/*
 * Offers debug helpers that reset the party, reset the owned units or hand out copies, and that do
 * nothing where IsPrd is true.
 */
namespace Torvane0.Database.Service;

partial class AttackPartyService
{
    public static void DebugResetParty()
    {
        if (!ApplicationExtension.IsPrd)
            SaveParty(DefaultPartyAttackBlueIds.IntArray()).Forget();
    }

    public void DebugResetAttackBlueList()
    {
        if (ApplicationExtension.IsPrd)
            return;

        // The list is emptied first, because InitPlayerAttackBlueList adds the starting unit only
        // when it is not owned.
        OwnedUnits.Clear();
        InitPlayerAttackBlueList();
    }

    public void DebugAddAllAttackBlue(int amount)
    {
        if (!ApplicationExtension.IsPrd)
            AddAttackBlue(MasterDatas.List<AttackBlueEntity>().SelectMany(unit => Enumerable.Repeat(unit.id, amount)));
    }
}
