/*
 * Builds small scenes straight from renderers, without loading a game map. AddMap draws one text
 * map either flat, with tile walls, or raised, with cubes, and the map pages differ in their
 * camera and in that choice. The particle page runs four emitters side by side, and the effect
 * page adds an image effect to the flat map's camera. Place puts each renderer on a node of its
 * own.
 */
namespace Torvane0.Playtest;

/// <summary>The engine's drawing of the world: tile rows, sprites, cubes, particles and image effects.</summary>
internal static class WorldPages
{
    /// <summary>
    /// The digits in Map index this array, so a digit above 3 would be out of range.
    /// </summary>
    private static readonly Color[] Tints = [Color.Hex(0x2ec9b0), Color.Hex(0xffb52e), Color.Hex(0xff5d7a), Color.Hex(0x4db5ff)];

    // '#' is a wall and a digit a figure in that tint.
    private static readonly string[] Map =
    [
        "###########",
        "#.........#",
        "#.##...##.#",
        "#.#..3..#.#",
        "#.........#",
        "#....#....#",
        "#.1..#..2.#",
        "#.####....#",
        "#..2......#",
        "#......##.#",
        "#....0..#.#",
        "#.##......#",
        "#.##...1..#",
        "#.........#",
        "#####.#####",
    ];

    [Gallery("engine/map")]
    public static void MapFromAbove()
    {
        PageCamera.Add(84.8f, new Vector3(5.5f, 8, -11));
        AddMap(isRaised: false);
    }

    [Gallery("engine/map-3d")]
    public static void MapFromBehind()
    {
        PageCamera.Add(90, new Vector3(5.5f, -0.5f, -5)).LocalRotation = new Vector3(-49, 0, 0);
        AddMap(isRaised: true);
    }

    [Gallery("engine/image-effect")]
    public static void MapThroughAnEffect()
    {
        // The page must come first, since it adds the camera that the effect is then attached to.
        MapFromAbove();
        Camera.Main!.Node.AddComponent<Ripple>();
    }

    [Gallery("engine/particles")]
    public static void Particles()
    {
        // The emitters below are variations of these two: flame flows steadily, and burst throws
        // out 24 particles at a time.
        var flame = new Emitter { Loops = true, Rate = 70, Area = new(0.6f, 0.2f), Direction = (80, 100), Speed = (1.5f, 3) };
        var burst = new Emitter { Loops = true, Duration = 0.35f, Burst = 24, Speed = (2, 5), Drag = 2, Colors = Tints };
        Emitter[] emitters =
        [
            flame with { Size = (0.6f, 1), EndScale = 0.2f, Colors = [Tints[3]], EndColor = Color.Blue },
            flame with { Speed = (4, 6), Direction = (70, 110), Gravity = new(0, -9), Colors = [Tints[1]] },
            burst with { Stretch = 5, Size = 0.14f },
            burst with { Sprite = Sprite.White, Shading = Shading.Normal, Size = 0.16f, Spin = (-400, 400), Gravity = new(0, -3) },
        ];
        PageCamera.Add(60, new Vector3(0, 0, -14));
        // Two columns and two rows: index 0 lands at (-2.2, 2.5) and index 3 at (2.2, -3.5). The
        // division is between integers, so indices 2 and 3 share the lower row.
        foreach (var (index, emitter) in emitters.Index())
            Place(new ParticleSystem { Emitter = emitter }, new Vector3(index % 2 * 4.4f - 2.2f, 2.5f - index / 2 * 6, 0));
        // Particles need time to spread, so 50 frames are run before the page is seen.
        GameLoop.Step(50);
    }

    private static void AddMap(bool isRaised)
    {
        var (floor, bricks, top) = (new Tile(SampleArt.Floor), new Tile(SampleArt.Bricks), new Tile(SampleArt.WallTop));
        var ground = Place(new TilemapRenderer(), Vector3.Zero).Tilemap;
        foreach (var (row, line) in Map.Index())
        {
            // Lower rows are nearer to the viewer and draw over higher ones: the top row gets 10
            // and the last of the 15 gets 150. A figure shares the order of its row's walls.
            int order = (row + 1) * 10;
            // Each row has its own tilemap because a tilemap has a single sorting order. Tile
            // walls and cubes are both made, and isRaised decides which are enabled.
            var walls = Place(new TilemapRenderer { SortingOrder = order, Enabled = !isRaised }, Vector3.Zero).Tilemap;
            foreach (var (x, mark) in line.Index())
            {
                // The text starts with the top row, so row 0 becomes y = 14 and row 14 becomes y =
                // 0.
                var cell = new Vector2Int(x, Map.Length - 1 - row);
                ground.SetTile(cell, floor);
                if (mark == '#')
                {
                    walls.SetTile(cell, bricks);
                    // The wall's top lies one cell up but belongs to this row's tilemap, so it
                    // covers the bricks of a wall directly behind.
                    walls.SetTile(cell + Vector2Int.Up, top);
                    var cube = new CubeRenderer { Side = SampleArt.Bricks, Top = SampleArt.WallTop, Enabled = isRaised };
                    Place(cube, ground.CellCenter(cell) with { Z = -0.5f });
                }
                else if (char.IsDigit(mark))
                {
                    var figure = new SpriteRenderer { Sprite = SampleArt.Figure, Color = Tints[mark - '0'], SortingOrder = order };
                    // In the raised view the camera is tilted by 49 degrees, so figures are tilted
                    // too instead of lying flat on the floor.
                    Place(figure, ground.CellCenter(cell)).Node.LocalRotation = new Vector3(isRaised ? -60 : 0, 0, 0);
                    figure.Node.LocalScale = new Vector3(1.3f);
                }
            }
        }
    }

    /// <summary>
    /// Returns the component, so that the caller can go on to its tilemap or node.
    /// </summary>
    private static T Place<T>(T renderer, Vector3 position) where T : Renderer =>
        new Node(typeof(T).Name) { Position = position }.AddComponent(renderer);

    private sealed class Ripple : ImageEffect
    {
        /// <summary>
        /// Shifts each line of the picture sideways by at most 0.012 of its width. The sine runs
        /// through 60 radians over the height, which is about nine and a half waves. The key in
        /// Floats must match the uniform's name.
        /// </summary>
        private readonly Material _material = new("""
            uniform float _Strength;
            vec4 shade(vec2 uv, vec4 tint) { return texture(_MainTex, uv + vec2(sin(uv.y * 60.0) * _Strength, 0.0)); }
            """) { Floats = { ["_Strength"] = 0.012f } };

        protected override Material Prepare(DrawList list) => _material;
    }
}
