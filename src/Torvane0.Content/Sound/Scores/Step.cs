/*
 * Turns one word of a bar into a step: Parse tries the fixed words and single digits first and
 * leaves every other word to ParseNotes, so a lone digit is a chord tone and not a pitch.
 */
namespace Torvane0.Content;

/// <summary>One word of a bar.</summary>
public sealed record Step(StepKind Kind)
{
    private const float SoftHit = 0.45f;

    public float[] Pitches { get; init; } = [];

    /// <summary>The semitones by which the note slides while it is held.</summary>
    public float Glide { get; init; }

    public int ChordTone { get; init; }

    public float Velocity { get; init; } = 1;

    public static Step Parse(string word) => word switch
    {
        "." => new Step(StepKind.Rest),
        "-" => new Step(StepKind.Hold),
        "*" => new Step(StepKind.Chord),
        "x" => new Step(StepKind.Hit),
        "o" => new Step(StepKind.Hit) { Velocity = SoftHit },
        [>= '0' and <= '9'] => new Step(StepKind.ChordTone) { ChordTone = word[0] - '0' },
        _ => ParseNotes(word),
    };

    private static Step ParseNotes(string word)
    {
        var ends = word.Split('>', 2);
        float[] pitches = [.. ends[0].Split('+').Select(Notation.ParsePitch)];
        // The glide is measured from the first pitch only. Pitches 60 and 64 with a target of 67
        // give 7, which Arranger hands to both notes, so they end at 67 and 71.
        return new Step(StepKind.Notes) { Pitches = pitches, Glide = ends.Length == 2 ? Notation.ParsePitch(ends[1]) - pitches[0] : 0 };
    }
}

public enum StepKind
{
    Rest,
    Hold,
    Notes,
    Hit,
    Chord,
    ChordTone,
}
