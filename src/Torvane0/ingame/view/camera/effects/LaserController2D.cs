namespace Torvane0.Ingame;

/// <summary>A beam that fires backwards, and passes through the two layers kept for things that stop no light.</summary>
public sealed class LaserController2D : LaserController
{
    private const float Reach = 9999;
    private const int SolidLayers = ~(1 << 16 | 1 << 17);

    protected override RayHit? Cast() => Physics.Raycast(Node.Position.XY, -Forward, Reach, SolidLayers);
}
