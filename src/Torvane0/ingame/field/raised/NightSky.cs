/*
 * Draws a twelve-sided wall of sky centred on the camera, and nothing in a view without one.
 */
namespace Torvane0.Mode3D;

/// <summary>The sky of the 3D views: a ring of pictures that keeps round the camera, behind everything else.</summary>
public sealed class NightSky : Renderer
{
    private const int Sides = 12;
    private const int SidesPerPicture = 3;
    private const float Radius = 70;
    private const float Top = 100;
    private const float Depth = 10;

    private readonly Sprite _sky;

    public NightSky(Sprite sky) => (_sky, SortingLayer) = (sky, SortingLayer.Background);

    public override void Draw(DrawList list)
    {
        if (list.View is not { } view)
            return;

        // Up is negative Z. The ring's foot stays 10 below the ground and its top 100 above,
        // whatever the camera's height.
        var centre = view.Position with { Z = Depth };
        for (var side = 0; side < Sides; side++)
        {
            // Side 4 shows the strip from 1/3 to 2/3; the picture goes round four times.
            var part = (float)(side % SidesPerPicture) / SidesPerPicture;
            var uv = _sky.SeamlessUv.Part(part, 0, part + 1f / SidesPerPicture, 1);
            var (from, to) = (Corner(side), Corner(side + 1));
            list.Parallelogram(_sky.Texture, centre + from, to - from, -Vector3.UnitZ * (Top + Depth), uv, Color.White);
        }
    }

    private static Vector3 Corner(int side)
    {
        // Side 0 starts at (0, 70) and side 3 at (70, 0).
        var (sin, cos) = MathF.SinCos(MathF.Tau * side / Sides);
        return new Vector3(sin, cos, 0) * Radius;
    }
}
