/*
 * Turns an SVG with moving numbers into a still drawing for any given time. Read takes the length
 * from data-seconds and strips that attribute. At then replaces each track in braces with one
 * number, by parsing its keys and interpolating between the two around that time.
 */
using System.Text.RegularExpressions;

namespace Torvane0.Content;

/// <summary>
/// SVG whose numbers move: {0 30 0} spreads its keys over the movie, {0.5:0 0.8:30} gives their seconds, and a leading ~ eases them.
/// </summary>
internal sealed partial class AnimatedSvg(string text, float seconds)
{
    public float Seconds => seconds;

    /// <summary>Null for a drawing without data-seconds, which is a still.</summary>
    public static AnimatedSvg? Read(string text) =>
        Length().Match(text) is { Success: true } length ? new(Length().Replace(text, ""), float.Parse(length.Groups[1].Value)) : null;

    public string At(float time) => Track().Replace(text, track =>
        $"{Sample(ReadKeys(track.Groups["keys"].Value), time, isEased: track.Groups["ease"].Success):0.###}");

    private static float Sample((float Time, float Value)[] keys, float time, bool isEased)
    {
        // Finds the first key after the time. An index of 0 means the time is before all keys and
        // gives the first value; -1 means none is left and gives the last.
        var next = Array.FindIndex(keys, key => key.Time > time);
        if (next <= 0)
            return keys[next == 0 ? 0 : ^1].Value;

        var (from, to) = (keys[next - 1], keys[next]);
        // The key before is not later than the time and the next one is, so the divisor is above
        // 0.
        var share = (time - from.Time) / (to.Time - from.Time);
        return float.Lerp(from.Value, to.Value, isEased ? share * share * (3 - 2 * share) : share);
    }

    private (float Time, float Value)[] ReadKeys(string track)
    {
        var keys = track.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Over 2 seconds, {0 30 0} gets the times 0, 1 and 2. Math.Max keeps a lone key from
        // dividing by 0.
        return
        [
            .. keys.Select((key, i) => key.Split(':') is [var time, var value]
                ? (float.Parse(time), float.Parse(value))
                : (seconds * i / Math.Max(keys.Length - 1, 1), float.Parse(key))),
        ];
    }

    [GeneratedRegex("""data-seconds="(\d*\.?\d+)" ?""")]
    private static partial Regex Length();

    /// <summary>
    /// The lookahead makes each number end at a space or the brace, so 1.2.3 is not read as two
    /// keys.
    /// </summary>
    [GeneratedRegex(@"\{(?<ease>~)?(?<keys>( *(\d*\.?\d+:)?-?\d*\.?\d+(?=[ }]))+)\}")]
    private static partial Regex Track();
}
