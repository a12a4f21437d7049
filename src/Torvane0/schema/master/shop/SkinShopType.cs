namespace Torvane0.Database;

/// <summary>Which game a skin shop belongs to.</summary>
public enum SkinShopType
{
    Normal = 0,
    Attack = 1,
}
