namespace Torvane0.Service;

/// <summary>How a map looks in the third- and first-person views. Angles are in degrees.</summary>
public struct TPSCameraParameters
{
    public float Tilt;
    public float VerticalFovForTPS;
    public float ObjectRotationY;
    public float ObjectScaleY_Up;
    public float ObjectScaleY_Left_Right;
    public float ObjectScaleY_Down;
    public float TransparentDistance;

    /// <summary>A mode that holds wherever the player stands, unless it is <see cref="Mode3DType.None"/>.</summary>
    public Mode3DType AlwaysModeType;

    public float VerticalFovFor2D;
    public bool IsValid;
}
