namespace Torvane0.Mode3D;

/// <summary>Holds the wall cubes of the 3D views. It sits in the camera rig, so they end with the match.</summary>
public sealed class Manager3D : MWSingletonMonoBehaviour<Manager3D>
{
    public Manager3D() => Wall = new Template(nameof(WallBlock), () => Node.Create(new WallBlock(Theme)));

    public Template Wall { get; }

    /// <summary>The look of the cubes made from now on.</summary>
    public TileTheme Theme { get => field ??= new TileTheme(TileThemeType.Fairground); set; }
}
