/*
 * Builds the clips that characters and pets share, each as a chain of calls that add tracks to a
 * Clip. Stepping and Fall choose the sheet frame through the OverrideSprite on View, while the
 * other tracks move, scale or turn Body. The paths must match the node tree of each prefab that
 * plays these clips, as IngamePet's layout does.
 */
namespace Torvane0.Ingame;

/// <summary>The animation states of characters and pets. They pick frames by number, so any sheet can play them.</summary>
public static class CharaClips
{
    public const string Dead = "dead";
    public const string Appear = "appear";
    public const string Infection = "infection";

    private const string View = "View";
    private const string Body = "View/Figure/Body";
    private const int FramesPerFacing = 3;
    /// <summary>
    /// Four facings of three frames fill 0 to 11, so this is the first frame after them.
    /// </summary>
    private const int DeadFrame = 12;

    /// <summary>In the order of the sheet.</summary>
    private static readonly Direction[] Facings = [Direction.Down, Direction.Left, Direction.Right, Direction.Up];

    /// <summary>
    /// Offsets within a facing: the standing frame 0 comes between the two step frames.
    /// </summary>
    private static readonly int[] Stride = [1, 0, 2, 0];

    /// <summary>
    /// Must stay below Facings and Stride, because static initialisers run in textual order and
    /// building the clips reads both.
    /// </summary>
    public static Clip[] All { get; } = [.. Facings.Select(Stop), .. Facings.Select(Walk), Fall(), FlareUp(), Shiver()];

    /// <summary>
    /// The single keys for height and angle set Body straight again after a walk or a fall.
    /// </summary>
    private static Clip Stop(Direction facing) => new Clip(MoveObject.StateName(facing, MoveObject.AnimationKeyStop), 1.6f, Ease.InOutSine)
        .Looping()
        .Stepping(facing, strides: 3, isWalking: false)
        .Squash(1, 1.03f, 1)
        .Lift(0)
        .Angle(Body, 0);

    /// <summary>
    /// One stride has four frames in 0.5 seconds, and the body rises twice in that time, once for
    /// each step.
    /// </summary>
    private static Clip Walk(Direction facing) => new Clip(MoveObject.StateName(facing, MoveObject.AnimationKeyWalk), 0.5f, Ease.InOutSine)
        .Looping()
        .Stepping(facing, strides: 1, isWalking: true)
        .Squash(0.97f, 1.04f, 0.97f, 1.04f, 0.97f)
        .Lift(0, 0.06f, 0, 0.06f, 0)
        .Angle(Body, 0, 2.5f, 0, -2.5f, 0);

    private static Clip Fall() => new Clip(Dead, 0.4f, Ease.OutQuad)
        .Float<OverrideSprite>(View, static (sprite, _) => sprite.ShowFrame(DeadFrame), 0)
        .Squash(1.2f, 1, 0.8f, 1)
        .Lift(0.1f, 0.4f, 0, 0)
        .Angle(Body, 35, 12, 0, 0);

    /// <summary>
    /// Takes 0.6 seconds and then passes to the standing clip, within the one second that
    /// AppearAsync waits.
    /// </summary>
    private static Clip FlareUp() => new Clip(MoveObject.StateName(Direction.Down, Appear), 0.6f, Ease.OutQuad)
        .Stepping(Direction.Down, strides: 2, isWalking: true)
        .Scale(Body, 0, 1.3f, 0.92f, 1)
        .Then(MoveObject.StateName(Direction.Down, MoveObject.AnimationKeyStop));

    private static Clip Shiver() => new Clip(MoveObject.StateName(Direction.Down, Infection), 0.3f)
        .Looping()
        .Stepping(Direction.Down, strides: 1, isWalking: false)
        .Squash(0.92f, 1, 0.92f)
        .Angle(Body, -4, 4, -4);

    private static Clip Stepping(this Clip clip, Direction facing, int strides, bool isWalking)
    {
        // Right is third in the sheet, so it starts at 2 * 3 = 6, and a stride shows 7, 6, 8, 6.
        int first = Array.IndexOf(Facings, facing) * FramesPerFacing;
        // The step grows evenly to strides * 4 and wraps round by the remainder. A standing sprite
        // keeps its first frame unless it flickers.
        return clip.Float<OverrideSprite>(
            View,
            (sprite, step) => sprite.ShowFrame(first + (isWalking || sprite.Flickers ? Stride[(int)step % Stride.Length] : 0)),
            (0, 0),
            (clip.Length, strides * Stride.Length, Ease.Linear));
    }

    /// <summary>Stretches upwards and narrows to match.</summary>
    private static Clip Squash(this Clip clip, params ReadOnlySpan<Keyframe<float>> heights) =>
        clip.Float<Node>(Body, static (body, height) => body.LocalScale = new Vector3(2 - height, height, 1), heights);

    private static Clip Lift(this Clip clip, params ReadOnlySpan<Keyframe<float>> heights) => clip.MoveY(Body, heights);
}
