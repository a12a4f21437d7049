namespace Torvane0.Playtest;

/// <summary>A map that no mode draws is held only to the rules of every map, as the practice ground is.</summary>
internal enum MapKind { Practice, Survival, Escape, Race, Party, Wolf, Weekday, BossStage, Tower }

/// <summary>How the master rows have a map played.</summary>
internal sealed record MapUse(MapKind Kind)
{
    public TowerGameModeType Task { get; init; }

    /// <summary>How many keys a ruin floor hides.</summary>
    public int Keys { get; init; }

    public bool HasMonsters { get; init; }
    public bool HasMist { get; init; }
    public bool HasCamera { get; init; }
    public bool HasTowerBoss { get; init; }

    /// <summary>Barrels, belts and lasers are there only for a player who is alone.</summary>
    public bool IsAlwaysAlone => Kind is MapKind.Tower or MapKind.BossStage or MapKind.Weekday;
}
