namespace Torvane0.Database.Service;

/// <summary>The skin shop.</summary>
public static partial class SkinShopService
{
    /// <summary>The player's rows by key, kept up by <see cref="PlayerDatas"/>.</summary>
    public static Dictionary<string, PlayerSkinShopDetailEntity> PlayerDic { get; set; } = [];
}
