namespace Torvane0.Online;

/// <summary>Puts a skin's thumbnail on a lobby picture.</summary>
internal static class SkinThumbnail
{
    public static void ShowSkin(this ImageRefresher image, SkinEntity skin) =>
        image.RefreshAddressablesAsync(image.Node, SkinService.ThumbnailPath(skin)).Forget();
}
