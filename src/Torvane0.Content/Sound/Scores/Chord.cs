namespace Torvane0.Content;

/// <summary>A chord as a root (0 is C) and the semitones of its notes above that root.</summary>
public sealed record Chord(int Root, int[] Intervals)
{
    private static readonly Dictionary<string, int[]> Qualities = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["m7b5"] = [0, 3, 6, 10],
        ["dim"] = [0, 3, 6],
        ["aug"] = [0, 4, 8],
        ["sus"] = [0, 5, 7],
    };

    public static Chord Parse(string text)
    {
        var (root, length) = Notation.ReadPitchClass(text);
        return Qualities.TryGetValue(text[length..], out var intervals)
            ? new Chord((root + 12) % 12, intervals)
            : throw new FormatException($"\"{text}\" is not a chord");
    }

    /// <summary>1, 2 and 3 are the root, third and fifth, 4 to 6 the same an octave up, and so on; 0 is the fifth below.</summary>
    public float Tone(int number, int octave)
    {
        var (octaves, index) = Math.DivRem(number + 2, 3);
        var root = Root > 7 ? Root - 12 : Root;
        return Notation.PitchOfC(octave + octaves - 1) + root + Intervals[index];
    }

    /// <summary>Every note folded into one octave, so that a change of chord moves each voice as little as it can.</summary>
    public IEnumerable<float> Voicing(int octave) =>
        Intervals.Select(interval => Notation.PitchOfC(octave) - 5f + (Root + interval + 5) % 12);
}
