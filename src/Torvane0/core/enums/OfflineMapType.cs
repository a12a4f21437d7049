namespace Torvane0.Database;

/// <summary>The kind of stage played without a room.</summary>
public enum OfflineMapType
{
    None = 0,
    ExNormal = 1,
    ExEx = 2,
    TowerNormal = 3,
    TowerEx = 4,
    Weekday = 5,
}
