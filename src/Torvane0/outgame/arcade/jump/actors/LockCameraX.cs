namespace Torvane0.Jump;

/// <summary>Keeps a virtual camera from moving sideways.</summary>
public sealed class LockCameraX : Component, ICameraExtension
{
    public float m_XPosition { get; init; } = 10;

    public Vector3 AdjustPosition(Vector3 position) => position with { X = m_XPosition };
}
