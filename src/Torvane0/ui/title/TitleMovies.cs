/*
 * Builds the title's moving backgrounds in code and offers them as templates under the movie path.
 * TopPage puts the backdrop, the chase and the logo together, and TopTitleApril takes that same
 * tree and changes only how its images are drawn. The download scene calls TopPage directly.
 */
namespace Torvane0.Outgame;

/// <summary>The pictures that move behind the title: the fairground at night, and a chase across it.</summary>
internal static class TitleMovies
{
    private const float ChaseSeconds = 9;

    /// <summary>
    /// Snaps each lookup to the middle of a block of 6 by 6 texels. In a texture 600 wide a cell is
    /// 0.01, so u = 0.237 falls in cell 23 and reads at 0.235.
    /// </summary>
    private const string CoarsePixels = """
        vec4 shade(vec2 uv, vec4 tint)
        {
            vec2 cell = 6.0 / vec2(textureSize(_MainTex, 0));
            return textureLod(_MainTex, (floor(uv / cell) + 0.5) * cell, 0.0) * tint;
        }
        """;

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
    public static Node TopPage() => FullScreen(Node.Create<FairgroundBackdrop>(), Chase(), Logo());

    [Template(ResourcesData.Movie + "TopTitleApril", BuiltIn = true)]
    public static Node TopTitleApril()
    {
        var movie = TopPage();
        var material = new Material(CoarsePixels);
        // Inactive images are included, so one that is shown later is coarse too.
        movie.GetComponentsInChildren<Image>(includeInactive: true).ForEach(image => image.Material = material);
        return movie;
    }

    private static Node Logo() => Box(600, 280, Picture("Textures/Title/Logo", 600, 280).At(Anchor.Center).With(new Animator(Motion.Bob)))
        .At(Anchor.Center, 0, 320)
        .With(new Animator(Arrive));

    /// <summary>
    /// The runners keep their gaps because only the box around them moves, 1260 units in 9 seconds.
    /// </summary>
    private static Node Chase() => Box(0, 0, [.. Runners.Select(Runner)])
        .At(Anchor.BottomLeft, 0, 340)
        .With(new Animator(new Clip("Chase", ChaseSeconds).MoveX("", -80, 1180).Looping()));

    private static Node Runner((string Sheet, float Behind, float Size) runner)
    {
        // The sheet must yield at least three poses facing right; pose 0 returns between the other
        // two.
        var poses = Art.Sheet(runner.Sheet).FilterWalks(Direction.Right);
        var run = new Clip("Run", 0.48f).Frames("", poses[0], poses[1], poses[0], poses[2]).Looping();
        return Picture(null, runner.Size, runner.Size).At(Anchor.Bottom, -runner.Behind, 0).With(new Animator(run));
    }
}
