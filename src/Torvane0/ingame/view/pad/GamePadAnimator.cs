/*
 * Plays one clip per state on the pad's picture and keeps IsActive as the record of whether it is
 * held. Showing and pointing go through PlayAnim, which obeys the visibility setting, while hiding
 * and IsActive do not depend on it. The controller can therefore steer by IsActive even when
 * nothing is drawn.
 */
namespace Torvane0.Ingame;

/// <summary>The pad's picture. A setting can keep it hidden while the pad still steers.</summary>
[Prefab(PrefabsType.game_controller, BuiltIn = true)]
public sealed class GamePadAnimator : BaseAnimator
{
    private const string Shown = "controller_show";
    private const string Hidden = "controller_hide";
    private const float KnobTravel = 44;

    /// <summary>By <see cref="Direction"/>.</summary>
    private static readonly string[] Poses =
        ["controller_default", "controller_up", "controller_down", "controller_left", "controller_right"];

    /// <summary>True while a finger holds the pad.</summary>
    public bool IsActive { get; private set; }

    public void Show()
    {
        IsActive = true;
        PlayAnim(Shown);
    }

    public void Hide()
    {
        // Played without asking the setting, so a pad already on screen still goes away if the
        // setting has been turned off meanwhile.
        IsActive = false;
        PlayWithoutCoroutine(Hidden);
    }

    /// <summary>
    /// The direction is used as an index, so Poses must keep the order of the enum's values.
    /// </summary>
    public void Point(Direction direction) => PlayAnim(Poses[(int)direction]);

    public void UpdatePosition(Vector2 position) => Node.AnchoredPosition = position;

    public Vector2 GetPosition() => Node.AnchoredPosition;

    protected override Node Layout() => Box(
            0,
            0,
            Picture("Ingame/Pad/Ring", 176, 176).At(Anchor.Center),
            Picture("Ingame/Pad/Light", 176, 176).Named("Light").At(Anchor.Center),
            Picture("Ingame/Pad/Knob", 80, 80).Named("Knob").At(Anchor.Center))
        .Animated([new Clip(Hidden).Alpha("", 0), Pose(Shown, Direction.None), .. Poses.Select((name, i) => Pose(name, (Direction)i))]);

    private static Clip Pose(string name, Direction direction)
    {
        // For a unit vector to the right, the knob slides from 22 to 44 and the light turns to 0
        // degrees; for one straight up, the light turns to 90. With Direction.None the light is
        // switched off.
        var axis = direction.ToVector2();
        return new Clip(name, 0.06f, Ease.OutQuad)
            .Alpha("", 1)
            .Position("Knob", axis * KnobTravel / 2, axis * KnobTravel)
            .Active("Light", direction != Direction.None)
            .Angle("Light", MathF.Atan2(axis.Y, axis.X) * Maths.RadiansToDegrees);
    }

    private void PlayAnim(string state)
    {
        if (PlayerDatas.PlayerEntity.IsGamePadVisible)
            PlayWithoutCoroutine(state);
    }
}
