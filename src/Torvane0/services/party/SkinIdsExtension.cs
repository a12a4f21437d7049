namespace Torvane0.Database.DTO;

/// <summary>Questions about the skin ids of a party.</summary>
public static class SkinIdsExtension
{
    /// <summary>Every id occurs in the comparison, whatever the order.</summary>
    public static bool IsSameCombination(this int[] sourceSkinIds, int[] comparison) =>
        !sourceSkinIds.AsSpan().ContainsAnyExcept(comparison);

    public static SkinIdTypeFlags[] GetSkinIdTypeFlagsArray(this int[] skinIds) =>
        Array.ConvertAll(skinIds, SkinService.GetSkinIdTypeFlags);

    public static int[] ToOriginalSkinIds(this int[] skinIds) => Array.ConvertAll(skinIds, id => SkinService.GetOriginalSkinId(id));
}
