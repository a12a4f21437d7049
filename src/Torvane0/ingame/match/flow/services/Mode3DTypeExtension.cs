namespace Torvane0.Service;

/// <summary>The order of the view modes, and how sprites stand in each.</summary>
public static class Mode3DTypeExtension
{
    public static Mode3DType GetNext(this Mode3DType mode) => mode == Mode3DType.FPS ? Mode3DType.None : mode + 1;

    /// <summary>In the 3D views a sprite stands on its bottom edge.</summary>
    public static Vector2 Pivot(this Mode3DType mode) => mode == Mode3DType.None ? Anchor.Center : Anchor.Bottom;
}
