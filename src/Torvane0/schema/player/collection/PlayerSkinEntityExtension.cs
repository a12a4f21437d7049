namespace Torvane0.Database;

/// <summary>Counts the copies of a skin.</summary>
public static class PlayerSkinEntityExtension
{
    /// <summary>0 for a row made only for display, whatever its count.</summary>
    public static int OwnedCount(this PlayerSkinEntity? playerSkin) =>
        playerSkin is null || SkinService.IsNewSkin(playerSkin.SkinId) ? 0 : playerSkin.Count;
}
