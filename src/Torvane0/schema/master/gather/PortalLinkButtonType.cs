namespace Torvane0.Database;

/// <summary>Where the portal's link button goes.</summary>
public enum PortalLinkButtonType
{
    Shop = 0,
    Bingo = 1,
}
