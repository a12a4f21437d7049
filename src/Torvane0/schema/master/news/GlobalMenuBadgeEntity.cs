namespace Torvane0.Database;

/// <summary>Artwork numbers of the footer menu during a period.</summary>
public sealed class GlobalMenuBadgeEntity : CommonUnlockEntity
{
    /// <summary>Image number of the play button; below 2 means image 1.</summary>
    public int play { get; set; }

    /// <summary>Event badge of the shop menu button.</summary>
    public int shop { get; set; }

    /// <summary>Event badge of the gacha menu button.</summary>
    public int gacha { get; set; }

    /// <summary>Event badge of the tower menu button.</summary>
    public int tower { get; set; }

    /// <summary>Event badge of the mission menu button.</summary>
    public int challenge { get; set; }

    /// <summary>Event badge of the menu button (the <c>Menu</c> screen).</summary>
    public int menu { get; set; }
}
