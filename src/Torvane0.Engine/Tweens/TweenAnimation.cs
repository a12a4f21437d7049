namespace Torvane0.Engine;

/// <summary>
/// A tween that a layout sets up on a node: <c>new TweenAnimation(0.3f, (node, seconds) => node.TweenScale(1, seconds))</c>.
/// </summary>
public sealed class TweenAnimation(float duration, Func<Node, float, Tween>? recipe) : Component
{
    // Held in a record, because a cloned node drops bare delegates.
    private Recipe _recipe = new(recipe);

    public TweenAnimation() : this(0, null) { }

    public float Duration { get; set; } = duration;

    /// <summary>Whether it plays by itself when its node first becomes active.</summary>
    public bool AutoPlay { get; set; } = true;

    /// <summary>The tween made last.</summary>
    public Tween? Tween { get; private set; }

    /// <summary>Resumes the tween, or makes the first one.</summary>
    public void Play() => (Tween ?? Recreate())?.IsPaused = false;

    public void Kill() => Tween?.Kill();

    /// <summary>Kills the tween and plays a new one, from the values that the node has now.</summary>
    public Tween? Recreate()
    {
        Kill();
        return Tween = _recipe.Make?.Invoke(Node, Duration).BoundTo(this);
    }

    protected override void OnStart()
    {
        if (AutoPlay)
            Play();
    }

    private readonly record struct Recipe(Func<Node, float, Tween>? Make);
}
