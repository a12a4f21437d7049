/*
 * Applies one name=value word to a patch, track or score and returns a changed copy. The
 * signatures suit Aggregate, with which ScoreParser folds a line's options from left to right, so
 * a repeated option takes its last value. A word that a track does not know is passed on to its
 * patch, and one that nothing knows throws a FormatException. Fractional bars are rounded inwards:
 * from=1.5 starts at bar 2, and to=3.5 ends at bar 3.
 */
using static Torvane0.Content.Notation;

namespace Torvane0.Content;

/// <summary>The name=value words of patch, track and sound lines.</summary>
internal static class ScoreOptions
{
    /// <summary>
    /// Attack, release and resonance must be above 0, while the other plain numbers may be any
    /// finite value. An unknown wave name fails its guard and ends in the last arm. Partials are
    /// pairs parted by commas, as in 1:1,2:0.5, and replace the whole default list.
    /// </summary>
    public static Patch Apply(Patch patch, string word) => Option(word) switch
    {
        ("wave", var v) when Enum.TryParse<Wave>(v, ignoreCase: true, out var wave) => patch with { Wave = wave },
        ("partials", var v) => patch with { Partials = [.. v.Split(',').Select(Pair)] },
        ("detune", var v) => patch with { Detune = Number(v) },
        ("attack", var v) => patch with { Attack = Positive(v) },
        ("decay", var v) => patch with { Decay = Number(v) },
        ("sustain", var v) => patch with { Sustain = Number(v) },
        ("release", var v) => patch with { Release = Positive(v) },
        ("sweep", var v) => patch with { Sweep = Pair(v) },
        ("vibrato", var v) => patch with { Vibrato = Pair(v) },
        ("tremolo", var v) => patch with { Tremolo = Pair(v) },
        ("fm", var v) => patch with { Fm = Pair(v) },
        ("lowpass", var v) => patch with { LowPass = Number(v) },
        ("wah", var v) => patch with { Wah = Pair(v) },
        ("resonance", var v) => patch with { Resonance = Positive(v) },
        ("highpass", var v) => patch with { HighPass = Number(v) },
        ("pitch", var v) => patch with { Pitch = ParsePitch(v) },
        _ => throw new FormatException($"\"{word}\" is not an option here"),
    };

    /// <summary>A track also takes the options of a patch, which then change its own copy.</summary>
    public static Track Apply(Track track, string word) => Option(word) switch
    {
        ("vol", var v) => track with { Volume = Number(v) },
        ("pan", var v) => track with { Pan = Math.Clamp(Number(v), -1, 1) },
        ("transpose", var v) => track with { Transpose = Number(v) },
        ("octave", var v) => track with { Octave = (int)Number(v) },
        ("gate", var v) => track with { Gate = Positive(v) },
        ("wet", var v) => track with { Wet = Number(v) },
        ("from", var v) => track with { FirstBar = (int)Math.Ceiling(Positive(v)) },
        ("to", var v) => track with { LastBar = (int)Positive(v) },
        _ => track with { Patch = Apply(track.Patch, word) },
    };

    /// <summary>
    /// Both bar and tempo set the length of a bar, so the later word wins. With tempo=120:4 a bar
    /// lasts 60 * 4 / 120 = 2 seconds. A tempo with a part that is not above 0 falls through to the
    /// last arm.
    /// </summary>
    public static Score Apply(Score score, string word) => Option(word) switch
    {
        ("bar", var v) => score with { BarSeconds = Positive(v) },
        ("tempo", var v) when Pair(v) is ( > 0 and var beatsPerMinute, > 0 and var beatsPerBar) =>
            score with { BarSeconds = 60.0 * beatsPerBar / beatsPerMinute },
        ("loop", var v) => score with { LoopBars = (int)Positive(v) },
        ("level", var v) => score with { Level = Number(v) },
        ("reverb", var v) => score with { Reverb = Number(v) },
        ("transpose", var v) => score with { Transpose = Number(v) },
        _ => throw new FormatException($"\"{word}\" is not an option here"),
    };
}
