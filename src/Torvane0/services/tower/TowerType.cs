namespace Torvane0.Database;

/// <summary>The kinds of tower.</summary>
public enum TowerType
{
    Normal,
    Daily,
    Treasure,
}

/// <summary>A floor as the player finds it.</summary>
public enum TowerCellStateType
{
    Cleard,
    Open,
    Locked,
}

/// <summary>The daily tower's gachas; a value plus the day number is that day's gacha term.</summary>
public enum TowerDailyGachaType
{
    Piece = 10000,
    Video = 20000,
}
