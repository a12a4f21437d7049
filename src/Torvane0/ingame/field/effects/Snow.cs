/*
 * Draws snow from a fixed set of random points that never move themselves. OnLateUpdate adds fall
 * and wind to the one shared offset, _move, and Draw adds that offset to each flake and wraps the
 * result into a cube ahead of the camera. A flake that leaves on one side therefore comes back on
 * the other, and a few hundred are enough wherever the camera goes.
 */
namespace Torvane0.Ingame.Weather;

/// <summary>A cube of falling flakes that wraps round the space in front of the camera.</summary>
[Prefab(PrefabsType.IngameSnow)]
public sealed class Snow : Renderer
{
    private const float FlakeSize = 0.2f;
    private const float FallSpeed = 2;
    private const float WindSpeed = 10;
    private const float GustRate = 0.1f;
    private const float NearestFlake = 1;
    private const int AboveTheField = 24000;

    private readonly Sprite _flake = Art.Sprite("Tiles/Snowflake");
    private Vector3[] _flakes = [];
    private Vector3 _move;

    public Snow() => SortingOrder = AboveTheField;

    public int SnowNum { get; set; } = 800;

    /// <summary>Half the side of the cube.</summary>
    public float Range { get; set; } = 16;

    /// <summary>
    /// Has to run again before a new SnowNum shows, since Draw goes by the array. Rolls lie within
    /// Range of zero on each axis.
    /// </summary>
    public void Refresh() => _flakes = [.. Enumerable.Range(0, SnowNum).Select(i => new Vector3(Roll(i, 0), Roll(i, 1), Roll(i, 2)))];

    public override void Draw(DrawList list)
    {
        if (list.View is not { } view)
            return;

        // The cube's centre lies Range ahead of the camera. With a Range of 16 it reaches 16 to
        // each side of that centre, 32 in all, which is the length Wrap repeats over.
        var nearCorner = view.Position + view.Forward * Range - new Vector3(Range);
        var (right, up) = (view.Right * FlakeSize, view.Up * FlakeSize);
        foreach (var flake in _flakes)
        {
            var point = nearCorner + Wrap(flake + _move - nearCorner);
            if (view.DistanceTo(point) > NearestFlake && view.Sees(point, FlakeSize))
                list.Parallelogram(_flake.Texture, point, right, up, _flake.Uv, Color.White);
        }
    }

    protected override void OnStart() => Refresh();

    protected override void OnLateUpdate()
    {
        var phase = (float)Time.Now * GustRate;
        var drift = new Vector3((Noise.Perlin(0, phase) - 0.5f) * WindSpeed, -FallSpeed, (Noise.Perlin(phase, 0) - 0.5f) * WindSpeed);
        // Wrapping by the cube's side changes no flake's place, but keeps the offset small, so
        // that floats stay precise in a long match.
        _move = Wrap(_move + drift * Time.Delta);
    }

    private float Roll(int flake, int axis) => (Noise.Hash(flake, axis) * 2 - 1) * Range;

    private Vector3 Wrap(Vector3 v) => new(Maths.Repeat(v.X, Range * 2), Maths.Repeat(v.Y, Range * 2), Maths.Repeat(v.Z, Range * 2));
}
