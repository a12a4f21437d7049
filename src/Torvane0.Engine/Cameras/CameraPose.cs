namespace Torvane0.Engine;

/// <summary>A place, a direction and a lens: what a virtual camera asks of the real one.</summary>
internal readonly record struct CameraPose(Vector3 Position, Quaternion Rotation, Lens Lens)
{
    /// <summary>The rotation in the degrees that a node takes.</summary>
    public Vector3 Angles
    {
        get
        {
            var matrix = Matrix4x4.CreateFromQuaternion(Rotation);
            float level = new Vector2(matrix.M31, matrix.M33).Length();
            float yaw = level < 1e-5f ? 0 : MathF.Atan2(matrix.M31, matrix.M33);

            // Taking the yaw out first keeps the roll right where the camera looks straight along y, as a first-person view does.
            var unturned = matrix * Matrix4x4.CreateRotationY(-yaw);
            return new Vector3(MathF.Atan2(-matrix.M32, level), yaw, MathF.Atan2(-unturned.M21, unturned.M11)) * Maths.RadiansToDegrees;
        }
    }

    public static CameraPose Lerp(CameraPose from, CameraPose to, float t) => new(
        Vector3.Lerp(from.Position, to.Position, t), Quaternion.Slerp(from.Rotation, to.Rotation, t), Lens.Lerp(from.Lens, to.Lens, t));
}
