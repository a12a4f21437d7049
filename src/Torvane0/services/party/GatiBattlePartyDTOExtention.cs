/*
 * Works on a party's three parallel lists, in which one index means one member: the look shown,
 * its base skin and the player's row. Validate checks the sizes and ids first and then asks
 * ValidatePlayerSkinAt about each slot. Edits must treat the lists alike, or a look would be
 * checked against another member's skin.
 */
namespace Torvane0.Database.DTO;

/// <summary>Checks and edits a party.</summary>
public static class GatiBattlePartyDTOExtention
{
    /// <summary>The party is complete and may enter a match.</summary>
    public static bool Validate(this GatiBattlePartyDTO? dto) =>
        dto is { SourceSkins.Count: GatiService.PartySize, SourceOriginalSkins.Count: GatiService.PartySize }
        and { BlueEntity.id: > 0, GatiBlueDetailEntity.id: > 0, GatiBlueSpeedEntity.id: > 0 }
        && dto.SourceSkins.TrueForAll(skin => skin.id > 0)
        && dto.ValidateAllPlayerSkin();

    /// <summary>
    /// A null party fails at its first slot.
    /// </summary>
    public static bool ValidateAllPlayerSkin(this GatiBattlePartyDTO? dto) =>
        Enumerable.Range(0, GatiService.PartySize).All(slot => dto.ValidatePlayerSkinAt(slot));

    /// <summary>The player owns the slot's skin and has unlocked the look that is shown.</summary>
    public static bool ValidatePlayerSkinAt(this GatiBattlePartyDTO? dto, int index)
    {
        // Only SourcePlayerSkins is read with a bounds check; the other two lists are indexed
        // directly below and must be as long.
        if (dto == null || !dto.HasPlayerSkinAt(index))
            return false;

        var shownId = dto.SourceSkins[index].id;
        var original = dto.SourceOriginalSkins[index];
        // The row is looked up again because the party may hold copies, as a sample party does.
        var row = SkinService.GetPlayerSkin(original.id);
        if (shownId == row.SkinId)
            return true;

        // With base 10, other colour 11 and evolved 12, look 11 needs CanSkinChange, 12 needs
        // IsEvolved, and 13 fails.
        return original.HasOtherColorSkin && shownId == original.ChangeSkinId
            ? SkinService.CanSkinChange(original, row)
            : shownId == original.EvolveSkinId && row.IsEvolved;
    }

    public static bool HasPlayerSkinAt(this GatiBattlePartyDTO? dto, int index) =>
        dto?.SourcePlayerSkins.ElementAtOrDefault(index) is { } row && !SkinService.IsNewSkin(row);

    /// <summary>Later members move forward, and the last slot is left blank.</summary>
    public static void ClearSkinAt(this GatiBattlePartyDTO dto, int index)
    {
        // The monster and level text are not recalculated here, so they still describe the party
        // before the change.
        Vacate(dto.SourceSkins, index);
        Vacate(dto.SourceOriginalSkins, index);
        Vacate(dto.SourcePlayerSkins, index);
    }

    public static int[] GetSourceSkinIds(this GatiBattlePartyDTO dto) => [.. dto.SourceSkins.Select(skin => skin.id)];

    public static int[] GetSourceOriginalSkinIds(this GatiBattlePartyDTO dto) => [.. dto.SourceOriginalSkins.Select(skin => skin.id)];

    public static int[] GetSourcePlayerSkinIds(this GatiBattlePartyDTO dto) => [.. dto.SourcePlayerSkins.Select(row => row.SkinId)];

    /// <summary>
    /// Compares base skins, so the id of a changed look does not match its member.
    /// </summary>
    public static bool IsPartyMemberSkin(this GatiBattlePartyDTO dto, SkinEntity skin) =>
        skin.id >= 0 && dto.SourceOriginalSkins.Exists(member => member.id == skin.id);

    /// <summary>
    /// Clearing index 0 of A, B, C leaves B, C, blank, so the length holds. An index out of range
    /// changes nothing.
    /// </summary>
    private static void Vacate<T>(List<T> slots, int index) where T : new()
    {
        if (index < 0 || index >= slots.Count)
            return;

        slots.RemoveAt(index);
        slots.Add(new T());
    }
}
