/*
 * Draws the skyline as eight upright panels, an octagon of radius 48 centred on the camera. Draw
 * moves that ring to the camera's X and Y each time, so the walls keep their distance however far
 * the view travels. Without a view nothing is drawn.
 */
namespace Torvane0.Mode3D;

/// <summary>The fairground's skyline round the camera, for the views that reach the horizon.</summary>
public sealed class NightSky : Renderer
{
    private const int Sides = 8;
    private const float Radius = 48;
    private const float Height = 66;
    /// <summary>
    /// Up is negative Z here, so the panels start 3 below the ground plane and rise 66 from there.
    /// </summary>
    private const float Sunk = 3;

    private readonly Sprite _picture = Art.Sprite("UI/Backdrop");

    public NightSky() => SortingLayer = SortingLayer.Background;

    public override void Draw(DrawList list)
    {
        if (list.View is not { } view)
            return;

        list.Transform = Matrix4x4.CreateTranslation(view.Position with { Z = Sunk });
        for (var side = 0; side < Sides; side++)
        {
            // Every other one is mirrored, so that the hills meet.
            var (from, to) = side % 2 == 0 ? (Corner(side), Corner(side + 1)) : (Corner(side + 1), Corner(side));
            list.Parallelogram(_picture.Texture, from, to - from, -Vector3.UnitZ * Height, _picture.SeamlessUv, Color.White);
        }
    }

    protected override bool IsSeenFrom(CameraView view) => Mode3DService.Instance.IsNow;

    private static Vector3 Corner(int index)
    {
        // The half step turns flat sides to the axes: side 7 runs from 337.5 to 382.5 degrees,
        // centred on +Y.
        var (sin, cos) = MathF.SinCos(MathF.Tau * (index + 0.5f) / Sides);
        return new Vector3(sin, cos, 0) * Radius;
    }
}
