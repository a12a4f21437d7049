namespace Torvane0.Database;

/// <summary>Reads the view mode of a camera row.</summary>
public static class MapCameraParamEntityExtension
{
    public static Mode3DType AlwaysMode3DType(this MapCameraParamEntity cameraParam) => (Mode3DType)cameraParam.always_3d;
}
