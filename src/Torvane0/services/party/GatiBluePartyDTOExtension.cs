namespace Torvane0.Database.DTO;

/// <summary>Compares a party with the looks in use.</summary>
public static class GatiBluePartyDTOExtension
{
    public static bool ContainsCombination(this GatiBluePartyDTO party, int[] skinIds) => party.SkinIds.IsSameCombination(skinIds);
}
