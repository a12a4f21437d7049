/*
 * Fits the shared top-down behaviour to a match: it supplies the lens of a virtual camera, an
 * offset that depends on the quiz and one more way to be out of play. The base class does the
 * moving in its late update and reads these through overrides. DoShake is static and works on the
 * live instance, which OnCreate stores in I.
 */
namespace Torvane0.Ingame;

/// <summary>The top-down view of a match.</summary>
public sealed class Mode2DCameraController : TopDownCamera
{
    private static readonly SceneRef<Mode2DCameraController> Live = new();

    private const float ShakeReach = 0.7f;
    private const int ShakeSwings = 10;
    /// <summary>
    /// Lifts the camera by 5.46, which makes the player appear lower on the screen.
    /// </summary>
    private static readonly Vector2 BelowQuizPanel = new(0.54f, 5.46f);

    public static Mode2DCameraController? I { get => Live.Value; private set => Live.Value = value; }

    public VirtualCamera Camera { get; } = new() { Lens = Lens.Perspective(84.8f) };

    public ReactiveProperty<Mode2DCameraControllerData> Data { get; } = new();

    protected override Lens Lens
    {
        get => Camera.Lens;
        set => Camera.Lens = value;
    }

    protected override Vector2 FollowOffset => Data.Value.Offset;

    /// <summary>Shakes the view from side to side, dying away over a second.</summary>
    public static async Task DoShake(CancellationToken cancellationToken = default)
    {
        await MainThread.Switch(cancellationToken);
        if (I is not { } camera)
            return;

        var shown = 0f;
        await Tween.To(0f, 1f, 1, time =>
        {
            // Ten half swings that shrink to nothing: at time 0.05 the swing is 0.7 * 0.95 = 0.665
            // to the right, at 0.15 it is 0.595 to the left.
            var swing = ShakeReach * (1 - time) * MathF.Sin(time * ShakeSwings * MathF.PI);
            // Adds only the difference from the last step, so the base class can go on moving the
            // same node. The steps add up to zero at the end.
            camera.Node.AnchoredPosition += Vector2.UnitX * (swing - shown);
            shown = swing;
        }).WithEase(Ease.Linear).BoundTo(camera).WaitAsync(cancellationToken);
    }

    /// <summary>
    /// A player who has reached the goal gets the free camera at once, whereas a dead one has to be
    /// in watch mode first.
    /// </summary>
    protected override bool IsOutOfPlay(PlayerChara me) => base.IsOutOfPlay(me) || me.HasRaceGoaled;

    protected override Node Layout() => new Node().With(Camera);

    protected override void OnCreate()
    {
        I = this;
        FindLimitsAsync(Lifetime).Forget();
    }

    protected override void OnStart() =>
        QuizService.Data.Subscribe(quiz => Data.Value = new(quiz.CanShow ? BelowQuizPanel : Vector2.Zero)).AddTo(this);

    private async Task FindLimitsAsync(CancellationToken token)
    {
        // The corner markers come from the field, so they can be read only once it exists. They
        // limit dragging, not the following of the player.
        await Wait.Until(() => ThisMatch.Field is not null, token);
        Init(ThisMatch.Field!.GetCameraVertGrids());
    }
}

/// <param name="Offset">Added to the position that the camera follows.</param>
public readonly record struct Mode2DCameraControllerData(Vector2 Offset);
