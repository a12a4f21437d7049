namespace Torvane0.Run.Ingame;

/// <summary>What a camera sees, give or take a margin.</summary>
public static class MWCameraExtension
{
    public const float Margin = 0.1f;

    public static bool IsInScreen(this Camera camera, Vector3 target) =>
        camera.WorldToViewport(target) is { X: >= -Margin and <= 1 + Margin, Y: >= -Margin and <= 1 + Margin };
}
