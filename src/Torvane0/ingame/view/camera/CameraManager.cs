/*
 * Loads the camera parameters of the current map, hands them to the cameras and picks the live
 * view in each late update. InitAsync waits for the master data and the map, stores the values in
 * Mode3DService and raises the change event, which runs ApplyParameters here. The debug sliders
 * raise the same event later, so both ways of changing a value end in the same place.
 */
namespace Torvane0.Ingame;

/// <summary>Owns the cameras of a match: tunes them for the map, and keeps the one of the view mode and the player's facing live.</summary>
public sealed partial class CameraManager : Component
{
    private const float ShakeSeconds = 1;
    private static readonly NoiseProfile Tremor = new(Distance: 0.3f, Roll: 1, Frequency: 16);

    /// <summary>
    /// Stands in when the map's parameter row is not found. Its fov_2d also sets the main camera's
    /// first lens.
    /// </summary>
    private static readonly MapCameraParamEntity Standard = new()
    {
        tilt = 49,
        fov = 90,
        obj_rotation_y = 1.3f,
        obj_scale_y_up = 1.3f,
        obj_scale_y_left_right = 1.3f,
        obj_scale_y_down = 1.3f,
        fov_2d = 84.8f,
    };

    public ICameraManagerDelegate? Delegate { get; set; }

    /// <summary>
    /// The value lives in Mode3DService, where the third-person cameras read it too. To change one
    /// field, read it, copy it using "with" and set the whole again.
    /// </summary>
    private static TPSCameraParameters Parameters
    {
        get => Mode3DService.Instance.TPSCameraParameters;
        set => Mode3DService.Instance.TPSCameraParameters = value;
    }

    public async Task ShakeAsync(CancellationToken cancellationToken = default)
    {
        // The noise goes on the views, not on the camera that renders. The list holds just the
        // components added by this call, so shakes that overlap each remove their own.
        var noises = GetComponentsInChildren<VirtualCamera>()
            .ConvertAll(view => view.Node.AddComponent(new CameraNoise { Profile = Tremor }));
        if (!await Wait.Seconds(ShakeSeconds, cancellationToken).SuppressCancellation())
            noises.ForEach(noise => noise.Remove());
    }

    protected override void OnStart() => InitAsync(Lifetime).Forget();

    protected override void OnLateUpdate()
    {
        var mode = Mode3DService.Instance.Mode;
        // Switched before the check for a player, because the flat view needs no facing and has to
        // work without one.
        _camera2D.SetActive(mode == Mode3DType.None);
        if (ThisMatch.Me is not { } me)
            return;

        // A character that has not moved yet has no facing, and is drawn facing down.
        var facing = me.CurGrid.Direction == Direction.None ? Direction.Down : me.CurGrid.Direction;
        // Mode and facing must both match, so at most one of these cameras is on. In TPS mode
        // facing Left, only TPSLeft is active and the loop below turns all the first-person ones
        // off.
        foreach (var camera in _camerasTps)
            camera.SetActive(mode == Mode3DType.TPS && camera.Direction == facing);

        foreach (var camera in _camerasFps)
            camera.SetActive(mode == Mode3DType.FPS && camera.Direction == facing);
    }

    private async Task InitAsync(CancellationToken token)
    {
        // Clears what the service still holds, so that an earlier map's values are not used during
        // the wait. IsValid is set only together with the full set below.
        Parameters = default;
        await Wait.Until(() => MasterDatas.IsInited && IngameService.CurMapEntity.MapId > 0, token);

        var row = MasterDatas.List<MapCameraParamEntity>().FindById(IngameService.CurMapEntity.CameraParamId) ?? Standard;
        Parameters = new TPSCameraParameters
        {
            Tilt = row.tilt,
            VerticalFovForTPS = row.fov,
            ObjectRotationY = row.obj_rotation_y,
            ObjectScaleY_Up = row.obj_scale_y_up,
            ObjectScaleY_Left_Right = row.obj_scale_y_left_right,
            ObjectScaleY_Down = row.obj_scale_y_down,
            TransparentDistance = row.transparent_distance,
            VerticalFovFor2D = row.fov_2d,
            IsValid = true,
        };
        // Registered before the event is raised, or ApplyParameters would miss this first call.
        GlobalEventDispatcher.RegisterFor(this, DispatchEventType.OnChangeMapCameraParameters, _ => ApplyParameters());
        GlobalEventDispatcher.Invoke(DispatchEventType.OnChangeMapCameraParameters);

        // This wait may last as long as there are no sliders. It holds up nothing else, as the
        // parameters are already applied.
        await Wait.Until(() => Scene.Find<SliderWithText>() is not null, token);
        BindDebugTools();
    }

    private void ApplyParameters()
    {
        _camera2D.Camera.FieldOfView = Parameters.VerticalFovFor2D;
        // The first-person cameras are left out because their lens and angle are constants.
        foreach (var camera in _camerasTps)
            camera.ApplyCameraParams();

        // Told last, when the cameras already have the new values.
        Delegate?.OnChangeMapCameraParameters();
    }
}

/// <summary>Hears when the 3D look of the field's objects has to be applied again.</summary>
public interface ICameraManagerDelegate
{
    void OnChangeMapCameraParameters();
}
