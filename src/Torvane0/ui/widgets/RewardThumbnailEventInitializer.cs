namespace Torvane0.UI;

/// <summary>Decides what a tap on any reward thumbnail does.</summary>
public static class RewardThumbnailEventInitializer
{
    public static void Init()
    {
        // TODO(ui): install the thumbnails' tap handler
    }
}
