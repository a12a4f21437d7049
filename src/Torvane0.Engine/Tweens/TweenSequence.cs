/*
 * Keeps its parts sorted by start time and plays each by handing it the sequence's time less that
 * start. Append, Join and the helpers all go through Insert, which also stretches Duration. Sample
 * first finishes and resets the parts for every cycle passed, then advances them within the
 * current one.
 */
namespace Torvane0.Engine;

/// <summary>Tweens, pauses and callbacks on one timeline. Set a part up fully before adding it.</summary>
public sealed class TweenSequence : Tween
{
    private readonly List<(float Start, Tween Tween)> _parts = [];
    private float _lastStart;
    private int _cycle;

    internal TweenSequence() { }

    /// <summary>
    /// Duration is read before Insert extends it: after a 2 s part the next starts at 2, and Join
    /// reuses that 2.
    /// </summary>
    public TweenSequence Append(Tween tween) => Insert(_lastStart = Duration, tween);

    /// <summary>Starts together with the part appended last.</summary>
    public TweenSequence Join(Tween tween) => Insert(_lastStart, tween);

    public TweenSequence Insert(float seconds, Tween tween)
    {
        tween.ResetAsPart();
        // A part goes after those with an equal start, so ties run in the order added.
        _parts.Insert(_parts.FindLastIndex(part => part.Start <= seconds) + 1, (seconds, tween));
        Duration = Math.Max(Duration, seconds + tween.TotalSeconds);
        return this;
    }

    public TweenSequence AppendInterval(float seconds) => Append(To(0f, 0f, seconds, static _ => { }));

    public TweenSequence AppendCallback(Action action) => Append(To(0f, 0f, 0, static _ => { }).OnComplete(action));

    public override void Rewind()
    {
        // Latest first, so where parts drive the same value, the earliest one's rewind is applied
        // last.
        for (int i = _parts.Count - 1; i >= 0; i--)
            _parts[i].Tween.Rewind();
    }

    private protected override void Sample(double seconds, int cycle)
    {
        for (; _cycle < cycle && IsActive; _cycle++)
        {
            // Plays the old cycle to its end before the reset, so a long step cuts no part short.
            AdvanceParts(Duration);
            foreach (var part in _parts)
                part.Tween.ResetAsPart();
        }
        AdvanceParts(seconds);
    }

    private void AdvanceParts(double seconds)
    {
        for (int i = 0; i < _parts.Count && IsActive; i++)
            _parts[i].Tween.AdvanceTo(seconds - _parts[i].Start);
    }
}
