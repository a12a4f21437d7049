namespace Torvane0.Database.DTO;

/// <summary>A catalogue entry: three base skins, and the monsters that their looks can make.</summary>
public sealed class GatiBlueDTO(int[] skinIds)
{
    public int[] OriginalSkinIds { get; } = skinIds.ToOriginalSkinIds();
    public List<GatiBluePartyGroupDTO> PartyGroupList { get; } = [];
}
