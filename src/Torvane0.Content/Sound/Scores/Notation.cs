/*
 * Converts the words of a score into numbers and throws a FormatException for those it cannot
 * read. ScoreParser catches that exception and reports it with the line, so new readers should
 * fail in the same way. Pitches build on ReadPitchClass, which also tells the caller where the
 * rest of the word begins.
 */
namespace Torvane0.Content;

/// <summary>Reads the small words of a score. A pitch is counted in semitones, with middle C ("c4") at 60.</summary>
public static class Notation
{
    public const int MiddleC = 60;

    /// <summary>
    /// A letter's index is its semitone above C, and the dots stand for the black keys: e is 4, f
    /// is 5.
    /// </summary>
    private const string Letters = "c.d.ef.g.a.b";
    private const int ConcertA = 69;

    public static int PitchOfC(int octave) => MiddleC + (octave - 4) * 12;

    public static double Hertz(double pitch) => 440 * Math.Pow(2, (pitch - ConcertA) / 12);

    public static float Gain(float decibels) => MathF.Pow(10, decibels / 20);

    public static float ParsePitch(string text)
    {
        var (pitchClass, length) = ReadPitchClass(text);
        // Exactly one digit from 0 to 8 must follow: "f#3" is 48 + 6 = 54.
        return text[length..] is [>= '0' and <= '8' and var octave]
            ? PitchOfC(octave - '0') + pitchClass
            : throw new FormatException($"\"{text}\" is not a note");
    }

    /// <summary>
    /// The class is not folded into 0 to 11: "cb" gives -1 and "b#" 12, so that "cb4" is 59, just
    /// below "c4". The IsLetter test keeps a "." from matching the dots in Letters.
    /// </summary>
    public static (int PitchClass, int Length) ReadPitchClass(string text)
    {
        var letter = text.Length > 0 && char.IsLetter(text[0]) ? Letters.IndexOf(char.ToLowerInvariant(text[0])) : -1;
        return letter < 0 ? throw new FormatException($"\"{text}\" does not start with a note letter") : text switch
        {
            [_, '#', ..] => (letter + 1, 2),
            [_, 'b', ..] => (letter - 1, 2),
            _ => (letter, 1),
        };
    }

    public static float Number(string text) =>
        float.TryParse(text, out var value) && float.IsFinite(value) ? value : throw new FormatException($"\"{text}\" is not a number");

    public static float Positive(string text) =>
        Number(text) is > 0 and var value ? value : throw new FormatException($"{text} is not above 0");

    public static (float, float) Pair(string text) =>
        text.Split(':') is [var first, var second]
            ? (Number(first), Number(second))
            : throw new FormatException($"\"{text}\" is not like 1:2");

    public static (string Name, string Value) Option(string word) =>
        word.Split('=') is [var name, var value] ? (name, value) : throw new FormatException($"\"{word}\" is not like name=value");
}
