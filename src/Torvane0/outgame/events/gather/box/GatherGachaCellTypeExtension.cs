namespace Torvane0.Outgame.Gather;

/// <summary>Tells the headers of the box's list from its prizes.</summary>
public static class GatherGachaCellTypeExtension
{
    public static bool IsSection(this GatherGachaCellType type) =>
        type is GatherGachaCellType.RareSection or GatherGachaCellType.NormalSection;

    public static string TexturePath(this GatherGachaCellType type) => type == GatherGachaCellType.RareSection
        ? "Textures/Outgame/Gather/medalressetreward"
        : "Textures/Outgame/Gather/medalreward";
}
