namespace Torvane0.Engine;

/// <summary>The plane z = 0, on which flat things lie.</summary>
internal static class Ground
{
    /// <summary>Where the ray from one point through another meets the plane.</summary>
    public static Vector2? Hit(Vector3 from, Vector3 through)
    {
        float along = from.Z / (from.Z - through.Z);
        return float.IsFinite(along) && along >= 0 ? Vector3.Lerp(from, through, along).XY : null;
    }

    /// <summary>The box round all that a view shows of a node's own plane; none when the view reaches the horizon.</summary>
    public static Rect? VisibleArea(CameraView view, in Matrix4x4 localToWorld)
    {
        if (!Matrix4x4.Invert(localToWorld, out var toLocal))
            return null;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (int corner = 0; corner < 4; corner++)
        {
            var near = Vector3.Transform(view.ToWorld(new Vector3(corner % 2, corner / 2, 0)), toLocal);
            var far = Vector3.Transform(view.ToWorld(new Vector3(corner % 2, corner / 2, 1)), toLocal);
            if (Hit(near, far) is not { } point)
                return null;
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }
        return Rect.FromCorners(min, max);
    }
}
