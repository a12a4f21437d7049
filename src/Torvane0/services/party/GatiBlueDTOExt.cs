/*
 * Fills an entry in two steps that must keep their order. AddPartyIfNewBlueId first creates the
 * groups from the master rows, then FillSkinIds deals the looks into them; a combination that
 * finds no group is dropped. The searches read the result, and GetGatiBluePartyDTO needs both
 * steps done.
 */
namespace Torvane0.Database.DTO;

/// <summary>Builds and searches a catalogue entry.</summary>
public static class GatiBlueDTOExt
{
    /// <summary>
    /// Both sides are reduced to base skins, so other looks of the same three also match.
    /// </summary>
    public static bool ContainsOriginalSkinIds(this GatiBlueDTO dto, int[] skinIds) =>
        dto.OriginalSkinIds.IsSameCombination(skinIds.ToOriginalSkinIds());

    public static bool ContainsBlueId(this GatiBlueDTO dto, int blueId) => dto.PartyGroupList.Exists(group => group.BlueId == blueId);

    public static bool ContainsPartyType(this GatiBlueDTO dto, GatiBattlePartyType partyType) => dto.GroupOf(partyType) != null;

    public static GatiBluePartyDTO? GetGatiBluePartyDTO(this GatiBlueDTO dto, int[] skinIds) =>
        dto.PartyGroupList.SelectMany(group => group.PartyList).FirstOrDefault(party => party.ContainsCombination(skinIds));

    /// <summary>The first row of each monster and of each party type wins.</summary>
    public static void AddPartyIfNewBlueId(this GatiBlueDTO dto, GatiBlueEntity gatiBlue)
    {
        // The group is built first because its constructor derives the party type that the check
        // needs.
        var group = new GatiBluePartyGroupDTO(gatiBlue);
        if (!dto.ContainsBlueId(group.BlueId) && !dto.ContainsPartyType(group.PartyType))
            dto.PartyGroupList.Add(group);
    }

    /// <summary>Deals every combination of looks, the rarest first, to the best group that it qualifies for.</summary>
    public static void FillSkinIds(this GatiBlueDTO dto)
    {
        // Three looks for each of three skins give at most 27 combinations. The entry must have at
        // least three base skins, as looks 0 to 2 are read.
        var looks = Array.ConvertAll(dto.OriginalSkinIds, LooksOf);
        foreach (var skinIds in from a in looks[0] from b in looks[1] from c in looks[2] select new[] { a, b, c })
        {
            var flags = skinIds.GetSkinIdTypeFlagsArray();
            if (dto.GroupFor(flags) is { } group)
                group.AddParty(new(group.BlueId, skinIds, flags));
        }
    }

    /// <summary>
    /// An id of 0 means that the look does not exist: evolved 12, no other colour and base 10 give
    /// 12, 10.
    /// </summary>
    private static int[] LooksOf(int baseId)
    {
        var skin = SkinService.GetSkin(baseId);
        return Array.FindAll([skin.EvolveSkinId, skin.ChangeSkinId, baseId], id => id != 0);
    }

    /// <summary>
    /// Each missing group falls through to the next. Three evolved looks try AllEvolved, then
    /// AllOtherColor, then Normal; two evolved and one other colour start at AllOtherColor; one
    /// original look leaves only Normal.
    /// </summary>
    private static GatiBluePartyGroupDTO? GroupFor(this GatiBlueDTO dto, SkinIdTypeFlags[] flags) =>
        (flags.All(flag => flag == SkinIdTypeFlags.Evolve) ? dto.GroupOf(GatiBattlePartyType.AllEvolved) : null)
        ?? (flags.All(flag => flag != SkinIdTypeFlags.Original) ? dto.GroupOf(GatiBattlePartyType.AllOtherColor) : null)
        ?? dto.GroupOf(GatiBattlePartyType.Normal);

    private static GatiBluePartyGroupDTO? GroupOf(this GatiBlueDTO dto, GatiBattlePartyType type) =>
        dto.PartyGroupList.Find(group => group.PartyType == type);
}
