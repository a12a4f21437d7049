/*
 * Flies one picture from a world position to a node on the screen along a burst, a jump or a
 * curve. PlayEffect claims the picture, builds the tween for the chosen path, waits for it to
 * finish and then reports the arrival. The paths take their distances and speeds from the shared
 * GetItemEffect, and all of them move the node through Place. GetItemEffect picks only pictures
 * whose mIsInUse is false, so that flag guards against reuse in mid-flight.
 */
namespace GIE;

/// <summary>One pooled picture of <see cref="GetItemEffect"/>, and its three ways of flying.</summary>
public sealed class GetItem(string picture) : Component
{
    private const float screenWidth = Screen.Width;

    private Tween? _sequence;

    public bool mIsInUse { get; private set; }

    /// <summary>A hidden twin beside this one.</summary>
    public GetItem Copy() => Node.Create(new GetItem(picture), Node.Parent).Hidden();

    /// <summary>A cancelled flight still runs to its end, but reports no arrival.</summary>
    public async Task PlayEffect(
        Vector3 fromWhere, Node toWhere, GetItemEffectType effectType, Action? itemArriveAction, CancellationToken cancellation)
    {
        // Without a shared GetItemEffect there is nothing to tune the flight, so the call ends
        // with no arrival reported and the picture still free.
        if (GetItemEffect.mInstance is not { } tuning)
            return;

        // The start is converted from world to screen, or taken as it is without a main camera.
        // The target is read once, so a flight does not follow a target that moves.
        var (from, to) = ((Camera.Main?.WorldToScreen(fromWhere) ?? fromWhere).XY, toWhere.Position.XY);
        Node.Active = mIsInUse = true;
        Place(from);
        _sequence?.Kill();
        var motion = effectType switch
        {
            GetItemEffectType.Explostion_First => Explosion(tuning, from, to),
            GetItemEffectType.JumpAway_First => JumpAway(tuning, from, to),
            _ => FlyAway(tuning, from, to),
        };
        var hasLanded = false;
        // The tween itself frees and hides the picture, not the code after the wait, so a
        // cancelled wait still returns it to the pool.
        _sequence = motion.BoundTo(this).OnComplete(() => (hasLanded, mIsInUse, Node.Active) = (true, false, false));
        await Wait.Until(() => hasLanded, cancellation);
        itemArriveAction?.Invoke();
    }

    protected override Node Layout() => Icon(picture, 40);

    /// <summary>
    /// Turns a random share of the screen's width into screen units.
    /// </summary>
    private static float Roll(Spread widths) => widths.At(Rng.Value) * screenWidth;

    /// <summary>
    /// Picks a random direction over the full circle and a random distance within the spread.
    /// </summary>
    private static Vector2 Scatter(Spread radius) =>
        Vector2.Transform(new(0, Roll(radius)), Matrix3x2.CreateRotation(Rng.Value * MathF.Tau));

    /// <summary>
    /// Gives the point from at t = 0 and to at t = 1; before and after only bend the curve between
    /// them.
    /// </summary>
    private static Vector2 CatmullRom(Vector2 before, Vector2 from, Vector2 to, Vector2 after, float t) =>
        from + t / 2 * (to - before + t * (2 * before - 5 * from + 4 * to - after + t * (3 * (from - to) + after - before)));

    private Tween Explosion(GetItemEffect tuning, Vector2 from, Vector2 to)
    {
        var burst = from + Scatter(tuning.mExplostionRadius);
        return Tween.Sequence()
            .Append(Move(from, burst, tuning.mExplostionSpeed).WithEase(Ease.OutCubic))
            .Append(Move(burst, to, tuning.mExplostionFlySpeed).WithEase(Ease.InCubic));
    }

    private Tween JumpAway(GetItemEffect tuning, Vector2 from, Vector2 to)
    {
        var landing = from + new Vector2(Roll(tuning.mJumpRadius) * (Rng.Value < 0.5f ? 1 : -1), 0);
        var height = Roll(tuning.mJumpHeight);
        // The term 4 * height * t * (1 - t) is zero at both ends and reaches the full height at t
        // = 0.5. The duration depends on the height alone, not on how far the jump goes sideways.
        return Tween.Sequence()
            .Append(Follow(height, tuning.mJumpSpeed, t => Vector2.Lerp(from, landing, t) + new Vector2(0, 4 * height * t * (1 - t))))
            .AppendInterval(tuning.mJumpToFlyDuration)
            .Append(Move(landing, to, tuning.mJumpFlySpeed).WithEase(Ease.InCubic));
    }

    private Tween FlyAway(GetItemEffect tuning, Vector2 from, Vector2 to)
    {
        var mid = from + Scatter(tuning.mFlyRadius);
        // The two curves share the same direction at mid, so the path has no corner there. The
        // outer ends repeat their own point because nothing lies beyond them.
        return Tween.Sequence()
            .Append(Follow(Vector2.Distance(from, mid), tuning.mFlySpeed, t => CatmullRom(from, from, mid, to, t)))
            .Append(Follow(Vector2.Distance(mid, to), tuning.mFlySpeed, t => CatmullRom(from, mid, to, to, t)));
    }

    private Tween Move(Vector2 from, Vector2 to, float speed) => Follow(Vector2.Distance(from, to), speed, t => Vector2.Lerp(from, to, t));

    /// <summary>
    /// Speed is in screen widths per second: at 2.5, a flight one screen wide takes 0.4 seconds.
    /// Move's callers replace the linear ease with their own.
    /// </summary>
    private Tween Follow(float length, float speed, Func<float, Vector2> path) =>
        Tween.To(0, 1, length / (speed * screenWidth), t => Place(path(t))).WithEase(Ease.Linear);

    private void Place(Vector2 point) => Node.Position = point.WithZ(0);
}
