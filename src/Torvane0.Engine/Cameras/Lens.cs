/*
 * Turns a camera's settings into a projection matrix and into the extent of its view, both using
 * the fixed screen aspect of 640 / 1136, about 0.56.
 */
namespace Torvane0.Engine;

/// <summary>How a camera projects.</summary>
/// <param name="FieldOfView">Vertical, in degrees.</param>
/// <param name="OrthographicSize">Half the height of an orthographic view, in world units.</param>
public readonly record struct Lens(bool IsOrthographic, float FieldOfView, float OrthographicSize, float Near, float Far)
{
    private const float Aspect = (float)Screen.Width / Screen.Height;
    private const float DefaultFieldOfView = 60;
    private const float DefaultSize = 5;

    public static Lens Perspective(float fieldOfView = DefaultFieldOfView) => new(false, fieldOfView, DefaultSize, Near: 0.3f, Far: 1000);

    public static Lens Orthographic(float size = DefaultSize) => Perspective() with { IsOrthographic = true, OrthographicSize = size };

    /// <summary>
    /// The projection kind, near and far come from the target at once, even at t = 0; only the two
    /// sizes blend.
    /// </summary>
    public static Lens Lerp(Lens from, Lens to, float t) => to with
    {
        FieldOfView = Maths.Lerp(from.FieldOfView, to.FieldOfView, t),
        OrthographicSize = Maths.Lerp(from.OrthographicSize, to.OrthographicSize, t),
    };

    /// <summary>Half the view's width and height at a distance.</summary>
    public Vector2 HalfSizeAt(float distance) =>
        new Vector2(Aspect, 1) * (IsOrthographic ? OrthographicSize : distance * MathF.Tan(Radians / 2));

    internal Matrix4x4 Projection => IsOrthographic
        ? Matrix4x4.CreateOrthographicLeftHanded(2 * OrthographicSize * Aspect, 2 * OrthographicSize, Near, Far)
        : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(Radians, Aspect, Near, Far);

    /// <summary>
    /// The clamp keeps the angle inside the open range 0 to 180 degrees that the perspective matrix
    /// needs.
    /// </summary>
    private float Radians => Math.Clamp(FieldOfView, 1, 179) * Maths.DegreesToRadians;
}
