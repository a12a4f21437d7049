namespace Torvane0.Database;

/// <summary>A prize or a section header of the box gacha's list.</summary>
public enum GatherGachaCellType
{
    RareCell = 0,
    NormalCell = 1,
    RareSection = 2,
    NormalSection = 3,
}
