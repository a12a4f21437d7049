/*
 * Appends a party to a group's list without looking for duplicates, and finds whether some party
 * in it accepts given skin ids.
 */
namespace Torvane0.Database.DTO;

/// <summary>Builds and searches a group of parties.</summary>
public static class GatiBluePartyGroupDTOExt
{
    public static void AddParty(this GatiBluePartyGroupDTO group, GatiBluePartyDTO party) => group.PartyList.Add(party);

    public static bool ContainsCombination(this GatiBluePartyGroupDTO group, int[] skinIds) =>
        group.PartyList.Exists(party => party.ContainsCombination(skinIds));
}
