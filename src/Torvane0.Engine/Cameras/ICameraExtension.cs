namespace Torvane0.Engine;

/// <summary>A component beside a <see cref="VirtualCamera"/> that has a say in where it stands.</summary>
public interface ICameraExtension
{
    /// <summary>Runs at every update, once the camera has followed its target and before it is confined.</summary>
    Vector3 AdjustPosition(Vector3 position);
}
