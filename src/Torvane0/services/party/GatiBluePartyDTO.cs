namespace Torvane0.Database.DTO;

/// <summary>Three looks, and the monster that they make.</summary>
public sealed class GatiBluePartyDTO(int blueId, int[] skinIds, SkinIdTypeFlags[] flags)
{
    public int BlueId { get; } = blueId;
    public int[] SkinIds { get; } = skinIds;
    public SkinIdTypeFlags[] Flags { get; } = flags;
}
