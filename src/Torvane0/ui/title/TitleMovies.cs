namespace Torvane0.Outgame;

/// <summary>The pictures that move behind the title: the fairground at night, and a chase across it.</summary>
internal static class TitleMovies
{
    private const string Layer = "Backgrounds/Layers/";
    private const float ChaseSeconds = 9;

    private const string CoarsePixels = """
        vec4 shade(vec2 uv, vec4 tint)
        {
            vec2 cell = 6.0 / vec2(textureSize(_MainTex, 0));
            return textureLod(_MainTex, (floor(uv / cell) + 0.5) * cell, 0.0) * tint;
        }
        """;

    private static readonly Clip Glimmer = new Clip("Glimmer", 3.2f, Ease.InOutSine).Alpha("", 1, 0.45f, 1).Looping();
    private static readonly Clip Drift = new Clip("Drift", 28, Ease.InOutSine).MoveX("", -24, 24, -24).Looping();
    private static readonly Clip Arrive = new Clip("Arrive", 0.7f, Ease.OutBack).Scale("", 0.6f, 1).Alpha("", 0, 1);

    /// <summary>The skins and the monster whose sheets are built in, from the first runner to the one who chases.</summary>
    private static readonly (string Sheet, float Behind, float Size)[] Runners =
    [
        ("Textures/chara_sd_sprite/chara_01_00_00_m", 0, 128),
        ("Textures/chara_sd_sprite/chara_02_00_00_m", 88, 128),
        ("Textures/chara_sd_sprite/chara_03_00_00_m", 176, 128),
        ("Textures/enemy_sprite/enemy_01_00_00_l", 360, 176),
    ];

    [Template(ResourcesData.Movie + "TopPage", BuiltIn = true)]
    public static Node TopPage() => FullScreen(
        Backdrop(Layer + "Sky"),
        Picture(Layer + "Stars", 640, 560).At(Anchor.Top).With(new Animator(Glimmer)),
        Picture(Layer + "Clouds", 720, 315).At(Anchor.Top, 0, -212).With(new Animator(Drift)),
        Box(400, 400, Picture(Layer + "Wheel", 400, 400).At(Anchor.Center).With(new Animator(Motion.Turn))).At(Anchor.TopLeft, -80, -300),
        Backdrop(Layer + "Land"),
        Picture(Layer + "Garland", 640, 120).At(Anchor.Top),
        Wisp(x: 248, y: -312, size: 150, seconds: 3.1f),
        Wisp(x: -250, y: -350, size: 104, seconds: 2.3f),
        Chase(),
        Logo());

    [Template(ResourcesData.Movie + "TopTitleApril", BuiltIn = true)]
    public static Node TopTitleApril()
    {
        var movie = TopPage();
        var material = new Material(CoarsePixels);
        movie.GetComponentsInChildren<Image>(includeInactive: true).ForEach(image => image.Material = material);
        return movie;
    }

    private static Node Logo() => Box(600, 280, Picture("Textures/Title/Logo", 600, 280).At(Anchor.Center).With(new Animator(Motion.Bob)))
        .At(Anchor.Center, 0, 320)
        .With(new Animator(Arrive));

    private static Node Wisp(float x, float y, float size, float seconds) => Picture(Layer + "Wisp", size, size)
        .At(Anchor.Center, x, y)
        .With(new Animator(new Clip("Float", seconds, Ease.InOutSine).MoveY("", 0, 22, 0).Looping()));

    private static Node Chase() => Box(0, 0, [.. Runners.Select(Runner)])
        .At(Anchor.BottomLeft, 0, 356)
        .With(new Animator(new Clip("Chase", ChaseSeconds).MoveX("", -80, 1180).Looping()));

    private static Node Runner((string Sheet, float Behind, float Size) runner)
    {
        var poses = Art.Sheet(runner.Sheet).FilterWalks(Direction.Right);
        var run = new Clip("Run", 0.48f).Frames("", poses[0], poses[1], poses[0], poses[2]).Looping();
        return Picture(null, runner.Size, runner.Size).At(Anchor.Bottom, -runner.Behind, 0).With(new Animator(run));
    }
}
