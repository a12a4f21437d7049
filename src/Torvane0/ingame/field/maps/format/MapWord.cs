/*
 * Carries text together with its line and column, so that any piece cut from a map can report a
 * mistake at its own place. From, Before and Split cut pieces and keep the position right; the
 * conversions throw through Error.
 */
using System.Text.RegularExpressions;

namespace Torvane0.Ingame;

/// <summary>A piece of a map's text, which knows where it was written.</summary>
public readonly partial record struct MapWord(string Text, int Line, int Column)
{
    public MapException Error(string problem) => new(Line, Column, problem);

    public MapWord From(int start) => new(Text[start..], Line, Column + start);

    /// <summary>
    /// Cuts at the first mark, or returns the word unchanged if there is none.
    /// </summary>
    public MapWord Before(string mark) =>
        Text.IndexOf(mark, StringComparison.Ordinal) is >= 0 and var end ? this with { Text = Text[..end] } : this;

    public List<MapWord> Split()
    {
        var (line, column) = (Line, Column);
        return [.. Words().Matches(Text).Select(word => new MapWord(word.Value, line, column + word.Index))];
    }

    public int ToInt() => int.TryParse(Text, out var number) ? number : throw Error($"\"{Text}\" is not a whole number");

    public T ToEnum<T>() where T : struct, Enum => (T)ToEnum(typeof(T));

    /// <summary>
    /// The names are checked first because Enum.Parse would also accept numbers such as "3".
    /// </summary>
    public object ToEnum(Type type) => Enum.GetNames(type).Contains(Text)
        ? Enum.Parse(type, Text)
        : throw Error($"\"{Text}\" is none of {string.Join(", ", Enum.GetNames(type))}");

    [GeneratedRegex(@"\S+")]
    private static partial Regex Words();
}
