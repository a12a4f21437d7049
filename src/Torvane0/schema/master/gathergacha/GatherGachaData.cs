namespace Torvane0.Database;

/// <summary>A cell of the box gacha's list. A section header has no prize.</summary>
public readonly record struct GatherGachaData(GatherGachaCellType CellType, GatherEntity Gather, GatherGachaDetailEntity? GachaDetail);
