namespace Torvane0.Engine;

/// <summary>How far (in world units and degrees of roll) and how fast (in swings a second) a camera trembles.</summary>
public sealed record NoiseProfile(float Distance, float Roll, float Frequency);

/// <summary>Shakes the view of the virtual camera on its node, leaving the node where it is.</summary>
public sealed class CameraNoise : Component
{
    public NoiseProfile? Profile { get; set; }

    internal CameraPose Disturb(CameraPose pose)
    {
        if (Profile is not { } profile)
            return pose;
        float time = (float)(Time.Now * profile.Frequency);
        float Swing(int channel) => Noise.Perlin(time, channel * 7.31f) * 2 - 1;
        return pose with
        {
            Position = pose.Position + Vector3.Transform(new Vector3(Swing(1), Swing(2), 0) * profile.Distance, pose.Rotation),
            Rotation = pose.Rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Swing(3) * profile.Roll * Maths.DegreesToRadians),
        };
    }
}
