namespace Torvane0.Database;

/// <summary>Camera tuning of the three-dimensional view of a map.</summary>
public sealed class MapCameraParamEntity : CommonMasterEntity
{
    public float tilt { get; set; }

    /// <summary><c>VerticalFovForTPS</c> (vertical field of view of the third-person view).</summary>
    public float fov { get; set; }

    public float obj_rotation_y { get; set; }
    public float obj_scale_y_up { get; set; }
    public float obj_scale_y_left_right { get; set; }
    public float obj_scale_y_down { get; set; }
    public float transparent_distance { get; set; }

    /// <summary>A <c>Mode3DType</c> (<c>None</c> 0, <c>TPS</c> 1, <c>FPS</c> 2); not read by the camera.</summary>
    public int always_3d { get; set; }

    /// <summary><c>VerticalFovFor2D</c> (vertical field of view of the flat view).</summary>
    public float fov_2d { get; set; }
}
