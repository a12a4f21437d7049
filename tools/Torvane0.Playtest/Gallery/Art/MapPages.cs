/*
 * Loads a map prefab as an offline field and points a camera at it. Whole fits any given map into
 * an orthographic view, while the gallery pages go through Look, which shows one fixed map in a 3D
 * mode with a matching camera.
 */
namespace Torvane0.Playtest;

/// <summary>Every shipped map seen whole from above, and the field as the match's three cameras see it.</summary>
internal static class MapPages
{
    private const string Folder = "Prefabs/Common/Map/";

    public static IEnumerable<string> Paths =>
        Assets.Paths.Where(path => path.StartsWith(Folder, StringComparison.OrdinalIgnoreCase)).Order();

    public static void Whole(string path)
    {
        var field = Load(path);
        field.GetComponentInChildren<Vignette>()!.Enabled = false;
        var (corner, size) = field.MapBounds;
        // The view must hold both the map's height and its width. On a screen twice as high as
        // wide, a map of 20 by 30 needs a height of 40, and the lens takes half of that.
        var height = Math.Max(size.Y, size.X * Screen.Size.Y / Screen.Size.X);
        PageCamera.Add(Lens.Orthographic(height / 2), (corner + size.ToVector2() / 2).WithZ(-10));
    }

    [Gallery("field/top-down")]
    public static void TopDown(ScriptRun _) => Look(Mode3DType.None, 84.8f, new Vector3(26.5f, 27, -11.7f), tilt: 0);

    [Gallery("field/third-person", Frames = 90)]
    public static void ThirdPerson(ScriptRun _) => Look(Mode3DType.TPS, 90, new Vector3(26.5f, 19, -4.5f), tilt: 49);

    [Gallery("field/first-person", Frames = 90)]
    public static void FirstPerson(ScriptRun _) => Look(Mode3DType.FPS, 90, new Vector3(24.5f, 18.5f, -0.7f), tilt: 88);

    [Gallery("field/snow")]
    public static void Snow(ScriptRun run)
    {
        TopDown(run);
        Node.Create<Ingame.Weather.Snow>();
    }

    private static void Look(Mode3DType mode, float fieldOfView, Vector3 from, float tilt)
    {
        var field = Load(Folder + "Map_001");
        // The same tilt goes to the objects and, negated, to the camera, so the two must change
        // together.
        Service.Mode3DService.Instance.TPSCameraParameters.ObjectRotationY = tilt;
        PageCamera.Add(Lens.Perspective(fieldOfView), from).LocalRotation = new Vector3(-tilt, 0, 0);
        // Raise is started but not awaited here, so the switch of mode may come some frames later.
        // It has to follow Init3D.
        Raise().Forget();

        async Task Raise()
        {
            await field.Init3D(field.Lifetime);
            field.SwitchMode3D(mode);
        }
    }

    private static GridController Load(string path)
    {
        // Offline mode is set before the field is instantiated from its template.
        Online.PhotonNetworkExtension.SetOffline(true);
        var field = Database.ResourceLoad.MWResourceLoad.Load<Template>(path)!.Instantiate<GridController>();
        field.IsGenerated = true;
        field.InitTreasures(null);
        field.InitRails(null);
        return field;
    }
}
