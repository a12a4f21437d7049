namespace Torvane0.Database;

/// <summary>The images of a medal event.</summary>
public enum GatherImageType
{
    Token = 0,
    MainLogo = 1,
    PortalLogo = 2,
    BonusAppeal_ = 3,
    ButtonBonus = 4,
}
