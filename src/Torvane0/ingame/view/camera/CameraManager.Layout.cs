/*
 * Builds the camera rig of a match as one tree: the camera that renders, with its blender and a
 * glitch effect that starts switched off, and next to it the views it can take. The third-person
 * and first-person controllers, one for each facing, are also kept in arrays, which OnLateUpdate
 * walks to switch on the one that fits.
 */
namespace Torvane0.Ingame;

partial class CameraManager
{
    /// <summary>
    /// Direction.None needs no camera, since OnLateUpdate turns it into Down before comparing.
    /// </summary>
    private static readonly Direction[] Facings = [Direction.Up, Direction.Down, Direction.Left, Direction.Right];

    // Characters stand on their cell's corner, and from ten units up a screen is ten cells wide.
    private static readonly Vector3 AboveCellCentre = new(0.5f, 0.5f, -10);

    private Mode2DCameraController _camera2D = null!;
    private ModeTPSCameraController[] _camerasTps = [];
    private ModeFPSCameraController[] _camerasFps = [];

    protected override Node Layout()
    {
        // Both sets start hidden, so none of them is live before OnLateUpdate has chosen one.
        _camerasTps = [.. Facings.Select(facing => Node.Create(new ModeTPSCameraController(facing)).Named($"TPS{facing}").Hidden())];
        _camerasFps = [.. Facings.Select(facing => Node.Create(new ModeFPSCameraController(facing)).Named($"FPS{facing}").Hidden())];
        return new Node(nameof(CameraManager),
            new Node("MainCamera") { LocalPosition = AboveCellCentre }
                .With(new Camera { Lens = Lens.Perspective(Standard.fov_2d), Background = Theme.Ink })
                .With(new CameraBlender())
                .With(new CameraBlendController())
                .With(new GlitchFx { Enabled = false }),
            new Node("TopDown", _camera2D = Node.Create<Mode2DCameraController>()) { LocalPosition = AboveCellCentre },
            new Node("ThirdPerson", [.. _camerasTps.Select(camera => camera.Node)]),
            Node.Create<ModeFPSCameraManager>().Holding([.. _camerasFps.Select(camera => camera.Node)]),
            Node.Create<FloorTargetMarker>());
    }
}
