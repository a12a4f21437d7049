namespace Torvane0.Ingame;

/// <summary>What the camera has in view.</summary>
public static class CameraExtension
{
    /// <summary>The margin, in view heights, within which the map is kept drawn.</summary>
    public const float DrawGap = 0.2f;

    /// <summary>A spectator can jump anywhere, so for him everything counts as in view.</summary>
    public static bool IsInScreen(this Camera? camera, float x, float y, float gap)
    {
        if (!camera.IsAlive || IngameCharaService.IsWatchModeNow)
            return true;

        var point = camera.WorldToViewport(new Vector3(x, y, 0));
        return point.X >= -gap && point.X <= 1 + gap && point.Y >= -gap && point.Y <= 1 + gap;
    }

    public static bool IsRowInScreen(this Camera? camera, int row) => camera.IsInScreen(camera?.Node.Position.X ?? 0, row, DrawGap);
}
